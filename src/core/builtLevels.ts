import { levels } from 'virtual:levels';
import { scenes } from '../engine/scenes.ts';
import { fetchPictures } from '../engine/textures.ts';
import { type Chapter, currentStartLevelOrder, named } from './chapters.ts';
import { GameConfig } from './GameConfig.ts';
import { LevelOrders } from './LevelOrder.ts';

/** Some places of the chapters wait for levels that are still being drawn. */
export const isBuilt = (name?: string) => name !== undefined && name in levels;

const orderOf = (chapter: Chapter) => LevelOrders[named('LevelOrder', chapter)];

/** The first place from this one on at which a chapter can be played, if there is one before the chapter ends. */
export function playablePlace(from: number, chapter = currentStartLevelOrder) {
  if (from < 1) return;
  for (let place = from; place <= GameConfig[named('LevelCount', chapter)]; place++)
    if (isBuilt(orderOf(chapter).getLevelClassFileByLevel(place))) return place;
}

/** What plays there. */
export function playableFrom(place: number, chapter = currentStartLevelOrder) {
  const playable = playablePlace(place, chapter);
  if (playable) return orderOf(chapter).getLevelClassFileByLevel(playable);
}

/** Whether nothing is built yet from one place of the current chapter up to the one before another. */
export const isGap = (from: number, to: number) => (playablePlace(from) ?? to) >= to;

/** Has a level at hand with all its pictures before the player asks for it. What fails now is asked for again then. */
export function fetchLevel(name: string) {
  scenes.ask(name);
  levels[name]().then(
    ({ pictures }) => fetchPictures(pictures),
    () => {},
  );
}
