import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [word('', '这'), word('title_2', '不'), word('', '是兔子')],
  sprite('', 'museum', { at: [0, -60] }),
  sprite('rabbit', 'rabbit', { at: [0, 80] }),
  sprite('visitors', 'visitors', { at: [0, -246] }),
);

export const texts: LevelTexts = {
  win: '这是兔子，这下说对了！',
  over: '它耳朵一竖：那我是谁？',
  tips: ['是画错了，还是话说错了？', '把题目里的“不”字拖走'],
  share: '明明是兔子，怎么说不是呢？',
};
