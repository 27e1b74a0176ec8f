import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [word('titleLeft', '让小球跳过'), word('titleRight', '这一关')],
  sprite('bg', 'bg', { at: [0, -60] }),
  node('way', { at: [0, -10], size: [572, 250] }),
  sprite('flagSpr', 'flag', { at: [254, 84] }),
  sprite('ball', 'ball', { at: [-200, 46] }, node('ahead', { at: [94, -2] })),
);

export const texts: LevelTexts = {
  win: '这一关，真的跳过去了！',
  over: '水坑偷偷练习接球',
  tips: ['要跳过什么？题目里写着呢', '把题目里的“这一关”拖到小球跟前，再点“跳”'],
  share: '这一关，小球怎么跳得过去？',
};
