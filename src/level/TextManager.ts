import { LevelOrderManager } from '../core/LevelOrderManager.ts';
import { sceneName } from '../engine/scenes.ts';
import { ShareUtil } from '../utils/ShareUtil.ts';
import { TextData } from './TextData.ts';

/** A number is a level of the chapter that is played, a text the name of any level. */
type LevelOrKey = number | string;

function textsOf(levelOrKey: LevelOrKey) {
  if (typeof levelOrKey === 'string') return TextData.get(levelOrKey);
  console.debug('数字: ', levelOrKey);
  // A level that was opened by its name may have no number in this chapter.
  return TextData.get(LevelOrderManager.getCurrentLevelOrder().getLevelTextKeyByLevel(levelOrKey) ?? sceneName());
}

/** The words around a level; nothing for a level that has none, or is not here yet. */
export const TextManager = {
  instance: {
    textMap: TextData,
    winText: (level: LevelOrKey) => textsOf(level)?.win,
    overText: (level: LevelOrKey) => textsOf(level)?.over,
    tipsText: (level: LevelOrKey) => textsOf(level)?.tips,
    shareText: (level: LevelOrKey) => textsOf(level)?.share,
  },
};

ShareUtil.shareText = TextManager.instance.shareText;
