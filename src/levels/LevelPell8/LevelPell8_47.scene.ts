import { node, row } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const STEP = 118;

export default levelScene(
  '每行每列别重样，放下就不能改',
  sprite('', 'market', { at: [0, -60] }),
  node(
    'boxs',
    { at: [0, 35] },
    ...[1.5, 0.5, -0.5, -1.5].flatMap(line =>
      row(4, STEP, x =>
        node(
          '',
          { at: [x, line * STEP], size: [STEP, STEP] },
          sprite('', 'apple', { size: [108, 108], active: false }),
        ),
      ),
    ),
  ),
  node(
    'answers',
    { at: [0, -330] },
    ...['apple', 'banana', 'radish', 'watermelon'].map((kind, index) =>
      sprite('', kind, { at: [140 * index - 210, 0] }),
    ),
  ),
);

export const texts: LevelTexts = {
  win: '行行列列不重样，开张咯！',
  over: '哎呀，双胞胎站到一条线上了',
  tips: ['最右边那一列，还缺哪一样？', '从左到右一行一行拖：西瓜、香蕉；苹果、萝卜；萝卜、西瓜'],
  share: '四种果蔬十六格，你能摆得不重样吗？',
};
