import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

/** Three cells in a row, and one below them. */
const cookie = (number: number, at: [number, number]) =>
  sprite(
    `square_${number}`,
    `square_${number}`,
    { at },
    ...[
      [-64, 32],
      [0, 32],
      [64, 32],
      [0, -32],
    ].map(([x, y]) => node('cell', { at: [x, y], size: [40, 40] })),
  );

const tin: [number, number] = [0, 125];

export default levelScene(
  '四块饼干，全都装进铁盒！',
  sprite('', 'table', { at: [0, -60] }),
  sprite('square_1', 'square_1', { at: tin }),
  node(
    'squares',
    { at: tin },
    cookie(2, [-145, -243]),
    cookie(3, [145, -243]),
    cookie(4, [-145, -430]),
    cookie(5, [145, -430]),
  ),
  sprite('bow', 'bow', { at: tin, active: false }),
);

export const texts: LevelTexts = {
  win: '严丝合缝，可以送人啦！',
  over: '饼干们小声吵架：你往那边点',
  tips: ['点一下饼干，它会怎么样？', '点饼干转方向，四块各朝一边，像风车一样拖进盒子'],
  share: '四块饼干装一盒，你装得下吗？',
};
