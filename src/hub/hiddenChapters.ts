import type { Chapter } from '../core/chapters.ts';
import { OnlineConfig } from '../core/OnlineConfig.ts';
import { hiddenChapters } from '../core/OnlineConfigDefaultValue.ts';
import { store } from '../engine/store.ts';

const { Instance: online } = OnlineConfig;

const key = (chapter: Chapter) => `StartScene.btnLevelOrder${chapter}Active`;
/** What the game was built with. */
const builtIn = (chapter: Chapter) => hiddenChapters[`levelOrder${chapter}`];
/** What is said now. */
const control = (chapter: Chapter) => online.levelOrderActiveControl[`levelOrder${chapter}`];

/** Some have to be switched on from outside. */
export const isOff = (chapter: Chapter) => builtIn(chapter)?.activeState === 0 && !control(chapter)?.activeState;

/** What was found once stays found. */
export const markFound = (chapter: Chapter) => store.setItem(key(chapter), '1');

/** Some wait for a gesture on the hub. */
const isHidden = (chapter: Chapter) => !!builtIn(chapter)?.useEasterEggOperation;

/** It was hidden, and needs no gesture any more. */
export function isReleased(chapter: Chapter) {
  const said = control(chapter);
  return isHidden(chapter) && !!said && !said.useEasterEggOperation && !isOff(chapter);
}

export const isFound = (chapter: Chapter) => !isHidden(chapter) || isReleased(chapter) || !!store.getItem(key(chapter));
