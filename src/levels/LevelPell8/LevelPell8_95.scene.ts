import { node, row } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '怎么比出哪杯水最多？',
  sprite('desert', 'desert', { at: [0, -60] }),
  sprite('crow', 'crow_1', { at: [196, 170] }),
  node(
    'cup_2_s',
    {},
    ...row(3, 190, x => sprite('', 'cup_2', { at: [x, -112], size: [130, 222], fill: 'up', fillStart: -0.1 })),
  ),
  node(
    'goods',
    {},
    sprite('radish', 'radish', { at: [-190, -112], size: [104, 174] }),
    sprite('ring', 'ring', { at: [0, -158], size: [108, 108] }),
    sprite('watch', 'watch', { at: [190, -162] }),
  ),
  node('cup_1_s', {}, ...row(3, 190, x => sprite('', 'cup_1', { at: [x, -106], size: [148, 246] }))),
);

export const texts: LevelTexts = {
  win: '东西拿走，右边这杯最多！',
  over: '乌鸦裁判直眨眼：看不准呀',
  tips: ['东西泡在水里，水面会怎么样？', '把萝卜、镯子和手表都从水里拖出来'],
  share: '三杯水看着一样多，其实……',
};
