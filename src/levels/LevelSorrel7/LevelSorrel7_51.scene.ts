import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '我要找五尾狐，怎么数都不对！',
  sprite('garden', 'garden', { at: [0, -60] }),
  sprite('tail1_1', 'tail2', { at: [-95, 15] }),
  sprite('tail1_2', 'tail1', { at: [-95, 15] }),
  sprite('girl1', 'girl', { at: [-95, 35] }),
  sprite('girl2', 'girl', { at: [195, 35] }),
  sprite('ghost', 'ghost', { at: [70, 195], active: false }),
  sprite('boy', 'boy1', { at: [-190, -275] }),
  sprite('duck', 'duck', { at: [205, -335] }),
  sprite('chain', 'chain', { at: [70, -340] }),
  sprite('rope', 'rope', { at: [205, -215] }),
  sprite('poison', 'poison', { at: [70, -215] }),
);

export const texts: LevelTexts = {
  win: '阿嚏！打飞一条，正好五条！',
  over: '小哥数得口渴，喝了口水接着数',
  tips: ['六条尾巴多了一条，怎么让它自己飞走？', '把胡椒粉拖给有六条尾巴的狐狸闻一闻'],
  share: '五尾狐没找着，小哥先数花了眼！',
};
