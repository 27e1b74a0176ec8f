import { levels } from 'virtual:levels';
import { scenes } from '../engine/scenes.ts';
import { fetchPictures } from '../engine/textures.ts';
import { currentStartLevelOrder, named } from './chapters.ts';
import { GameConfig } from './GameConfig.ts';
import { LevelOrders } from './LevelOrder.ts';

/** What plays at a place of a chapter, if it has that many. */
export function levelAt(place: number, chapter = currentStartLevelOrder) {
  if (place < 1 || place > GameConfig[named('LevelCount', chapter)]) return;
  return LevelOrders[named('LevelOrder', chapter)].getLevelClassFileByLevel(place);
}

/** Has a level at hand with all its pictures before the player asks for it. What fails now is asked for again then. */
export function fetchLevel(name: string) {
  scenes.ask(name);
  levels(name)?.().then(
    ({ pictures }) => fetchPictures(pictures),
    () => {},
  );
}
