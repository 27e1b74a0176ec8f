import { GameConfig } from '../../core/GameConfig.ts';
import { isThere } from '../../core/recruits.ts';
import { events } from '../../engine/events.ts';

const { Instance: memory } = GameConfig;

/** The hub shows anew who lives there. */
export const EventRefreshWife = 'StartSceneGrowSystem.refreshWife';

/** They belong to the household from now on. */
export function receive(...wifeIds: number[]) {
  for (const id of wifeIds) if (!isThere(id)) memory.setEasterEggWifeInfo(id);
  events.emit(EventRefreshWife);
}
