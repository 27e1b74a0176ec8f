import { levels } from 'virtual:levels';
import { scenes } from '../engine/scenes.ts';
import { fetchPictures } from '../engine/textures.ts';
import { currentStartLevelOrder, named } from './chapters.ts';
import { GameConfig } from './GameConfig.ts';
import { LevelOrders } from './LevelOrder.ts';

/** Some places of the chapters wait for levels that are still being drawn. */
export const isBuilt = (name?: string) => name !== undefined && Object.hasOwn(levels, name);

/** Whether nothing is built yet from one place of the current chapter up to the one before another. */
export function isGap(from: number, to: number) {
  const name = playableFrom(from);
  return !name || LevelOrders[named('LevelOrder', currentStartLevelOrder)].getLevelByLevelClassFile(name) >= to;
}

/** What can be played at this place of a chapter, or else at the next one after it, until the chapter ends. */
export function playableFrom(place: number, chapter = currentStartLevelOrder) {
  if (place < 1) return;
  const order = LevelOrders[named('LevelOrder', chapter)];
  for (; place <= GameConfig[named('LevelCount', chapter)]; place++) {
    const name = order.getLevelClassFileByLevel(place);
    if (isBuilt(name)) return name;
  }
}

/** Has a level at hand with all its pictures before the player asks for it. What fails now is asked for again then. */
export function fetchLevel(name: string) {
  scenes.ask(name);
  levels[name]().then(
    ({ pictures }) => fetchPictures(pictures),
    () => {},
  );
}
