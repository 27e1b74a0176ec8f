import { row } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const windows = (y: number) => row(3, 180, x => sprite('square', 'square', { at: [x, y], in: 'squareArr' }));

export default levelScene(
  '让下面的窗户亮得和上面一样',
  sprite('river', 'river', { at: [0, -60] }),
  sprite('icon', 'icon', { at: [-60, 135] }),
  sprite('boy', 'boy', { at: [200, -18] }),
  ...windows(-208),
  ...windows(-335),
);

export const texts: LevelTexts = {
  win: '暗号对上了，明天见！',
  over: '对岸的灯，这边可管不着',
  tips: ['看一看，对岸哪两扇窗黑着？', '在下面的窗户里，只把左上和右下两扇点黑'],
  share: '对岸亮灯发来暗号，快回一个！',
};
