import type { Chapter } from '../core/chapters.ts';
import { OnlineConfig } from '../core/OnlineConfig.ts';
import { store } from '../engine/store.ts';

const { Instance: online } = OnlineConfig;

/** They wait for a gesture on the hub. */
export const hiddenChapters: Chapter[] = [24, 25, 26, 27, 28, 29];
/** They have to be switched on from outside. */
const switched: Chapter[] = [27, 31];

const key = (chapter: Chapter) => `StartScene.btnLevelOrder${chapter}Active`;
const control = (chapter: Chapter) => online.levelOrderActiveControl[`levelOrder${chapter}`];

export const isOff = (chapter: Chapter) => switched.includes(chapter) && !control(chapter)?.activeState;

/** What was found once stays found. */
export const markFound = (chapter: Chapter) => store.setItem(key(chapter), '1');

/** A chapter that needs no gesture any more counts as found, whatever is said later. */
export function isFound(chapter: Chapter) {
  if (!hiddenChapters.includes(chapter)) return true;
  const said = control(chapter);
  if (said && !said.useEasterEggOperation && !isOff(chapter)) markFound(chapter);
  return !!store.getItem(key(chapter));
}
