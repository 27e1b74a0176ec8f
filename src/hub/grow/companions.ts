import { GameConfig } from '../../core/GameConfig.ts';
import { events } from '../../engine/events.ts';

const { Instance: memory } = GameConfig;

/** The hub shows anew who lives there. */
export const EventRefreshWife = 'StartSceneGrowSystem.refreshWife';

/** Everybody whom the player has won, in that order. */
export const everybody = () => [
  ...new Set([...memory.getWifeInfo().IDArray, ...memory.getEasterEggWifeInfo().IDArray]),
];

export const isThere = (wifeId: number) => everybody().includes(wifeId);

/** They belong to the household from now on. */
export function receive(...wifeIds: number[]) {
  for (const id of wifeIds) if (!isThere(id)) memory.setEasterEggWifeInfo(id);
  events.emit(EventRefreshWife);
}
