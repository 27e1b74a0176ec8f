import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '一条软糖虫，两只都想吃！',
  sprite('lawn', 'lawn', { at: [0, -60] }),
  node(
    'mainLayer',
    { size: [570, 1080] },
    sprite('chicken1', 'chicken', { at: [-135, -130] }),
    sprite('chicken2', 'chicken', { at: [135, -130], scale: [-1, 1] }),
  ),
);

export const texts: LevelTexts = {
  win: '一扯两半，一鸡一半！',
  over: '叽叽！谁也不肯松嘴',
  tips: ['软糖往两边扯，会怎么样？', '两根手指放在软糖上，往左右拉得远远的'],
  share: '两只小鸡抢糖吃，你来评评理',
};
