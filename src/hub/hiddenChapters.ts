import { type Chapter, chapters } from '../core/chapters.ts';
import { OnlineConfig } from '../core/OnlineConfig.ts';
import { store } from '../engine/store.ts';

const { Instance: online } = OnlineConfig;

/** These wait for a gesture on the hub. */
export const hiddenChapters = chapters.filter(chapter => chapter >= 24 && chapter <= 29);
/** These have to be switched on as well. */
const switched: Chapter[] = [27, 31];

const key = (chapter: Chapter) => `StartScene.btnLevelOrder${chapter}Active`;

/** What is found stays found. */
export const markFound = (chapter: Chapter) => store.setItem(key(chapter), '1');

export function isFound(chapter: Chapter) {
  const control = online.levelOrderActiveControl[`levelOrder${chapter}`];
  if (switched.includes(chapter) && !control?.activeState) return false;
  if (!hiddenChapters.includes(chapter)) return true;
  if (control && !control.useEasterEggOperation) markFound(chapter);
  return !!store.getItem(key(chapter));
}
