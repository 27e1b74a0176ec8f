import type { Plan } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const maze = [
  '+-+-+-+-+-+',
  '|   |   |  ',
  '+ + + +-+ +',
  '| | |   | |',
  '+ +-+-+ +-+',
  '| |     | |',
  '+ + +-+-+ +',
  '|         |',
  '+-+ +-+-+-+',
];

const placeOf = (row: number, column: number): [number, number] => [(column - 5) * 48, 76 - (row - 4) * 45];

/** Rows of building bricks. */
const walls = maze.flatMap((line, row) =>
  [...line].flatMap((mark, column): Plan[] => {
    const placing = { at: placeOf(row, column), in: 'lineNodeArr' };
    if (mark === '-') return [sprite('', 'across', placing)];
    return mark === '|' ? [sprite('', 'down', placing)] : [];
  }),
);

const arrow = (name: string, x: number, y: number, rotation: number) =>
  sprite(name, 'bt', { at: [x, y], rotation, leastGrip: 100 });

export default levelScene(
  '带小仓鼠滚到小旗那里',
  sprite('icon', 'icon', { at: [0, -60] }),
  ...walls,
  sprite('flag', 'flag', { at: [284, 211] }),
  arrow('btTop', 0, -250, 0),
  arrow('btRight', 108, -354, 90),
  arrow('btBottom', 0, -354, 180),
  arrow('btLeft', -108, -354, -90),
  sprite('ball', 'ball', { at: placeOf(7, 3) }),
);

export const texts: LevelTexts = {
  win: '谁说非得穿过迷宫呢？',
  over: '咚！撞到积木，滚回了起点',
  tips: ['迷宫里每条路都走不通，外面呢？', '按住箭头，从下面的缺口出去，绕着迷宫外面走'],
  share: '这个迷宫走不通，你有办法吗？',
};
