import { sprite } from '../../engine/sprite.ts';
import { caption, type LevelTexts, levelScene } from '../../level/levelScene.ts';

const option = (text: string, x: number, y: number) =>
  sprite('option', 'option', { at: [x, y], in: 'textArr' }, caption(text, { fontSize: 38 }));

export default levelScene(
  '铁放门外生锈变重，金子呢？',
  sprite('yard', 'yard', { at: [0, -60] }),
  sprite('thief', 'thief', { at: [222, 0] }),
  sprite('line', 'line', { at: [0, -160] }),
  sprite('scales', 'rusty', { at: [-180, 8] }),
  sprite('iron', 'iron', { at: [-180, -15] }),
  sprite('text', 'text', { at: [50, 8] }),
  sprite('gold', 'gold', { at: [50, -15] }),
  option('A. 9斤', -140, -270),
  option('B. 10斤', 140, -270),
  option('C. 11斤', -140, -366),
  option('D. 12斤', 140, -366),
);

export const texts: LevelTexts = {
  win: '金子放外面，早就没影了！',
  over: '金子答不上来，只顾着闪',
  tips: ['金子放在门外，第二天还在吗？', '把金子从秤上拖走'],
  share: '十斤金子放门外，第二天还剩多重？',
};
