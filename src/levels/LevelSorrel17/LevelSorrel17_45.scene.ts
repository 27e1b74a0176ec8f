import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

/** The cells of the crate, five by three. */
const cell = (column: number, row: number): { at: [number, number] } => ({ at: [column * 106, -9 - row * 106] });
const apple = (column: number, row: number) => sprite('apple', 'apple', { ...cell(column, row), in: 'appleArr' });
const place = (list: string, column: number, row: number) =>
  node(list, { ...cell(column, row), size: [70, 70], in: list });

export default levelScene(
  '只动两个苹果，摆成正方形',
  sprite('crate', 'crate', { at: [0, -60] }),
  place('checkNodeArr', -1, -1),
  place('checkNodeArr', 1, 1),
  place('emptyCheckNodeArr', 2, -1),
  place('emptyCheckNodeArr', -2, 1),
  apple(0, -1),
  apple(1, -1),
  apple(2, -1),
  apple(-1, 0),
  apple(1, 0),
  apple(-2, 1),
  apple(-1, 1),
  apple(0, 1),
);

export const texts: LevelTexts = {
  win: '方方正正，苹果都笑了！',
  over: '小虫子歪着头：歪方形？',
  tips: ['正方形不能歪，谁伸到外面去了？', '右上角的拖到左上，左下角的拖到右下'],
  share: '八个苹果歪歪扭扭，动两个就整齐！',
};
