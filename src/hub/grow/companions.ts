import { GameConfig } from '../../core/GameConfig.ts';
import { isThere } from '../../core/recruits.ts';
import { events } from '../../engine/events.ts';

const { Instance: memory } = GameConfig;

/** The hub shows anew who lives there. */
export const EventRefreshWife = 'StartSceneGrowSystem.refreshWife';

/** The others are seen on the hub. */
export const livesInPavilion = (id: number) => id >= 13 && id <= 51 && id !== 26;

export const homeOf = (id: number) => (livesInPavilion(id) ? '藏宝阁' : '你家');

/** They belong to the household from now on. */
export function receive(...wifeIds: number[]) {
  for (const id of wifeIds) if (!isThere(id)) memory.setEasterEggWifeInfo(id);
  events.emit(EventRefreshWife);
}
