import { row } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const lips = (first: number, y: number) =>
  row(4, 134, (x, index) => sprite(`lip${first + index}`, `lip${first + index}`, { at: [x, y], in: 'lipArray' }));

export default levelScene(
  '哪支口红是番茄炒蛋色？',
  sprite('', 'salon', { at: [0, -60] }),
  sprite('cook', 'cook', { at: [0, 108] }),
  sprite('', 'counter', { at: [0, -228] }),
  ...lips(1, -132),
  ...lips(5, -314),
);

export const texts: LevelTexts = {
  win: '红里带黄，有番茄也有蛋！',
  over: '她尝了尝口红：不是这个味',
  tips: ['番茄炒蛋端上桌，是哪两种颜色？', '点上面一排第二支，它又红又黄'],
  share: '番茄炒蛋色的口红，你认得出来吗？',
};
