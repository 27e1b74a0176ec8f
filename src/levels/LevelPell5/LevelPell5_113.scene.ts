import { label } from '../../engine/label.ts';
import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const chalk = { fontSize: 130, bold: true, color: '#fffdf5' };

export default levelScene(
  '她只有一元，怎么买下一套？',
  sprite('', 'shop', { at: [0, -60] }),
  label('', '1', { ...chalk, at: [-95, 160] }),
  label('eSpr2', '0', { ...chalk, at: [-5, 160] }),
  sprite('seller', 'seller', { at: [130, -95] }),
  // Down to the sponge on the board's ledge: who takes that to the nought rubs, too.
  node('checkNode', { at: [0, 170], size: [440, 260] }),
  sprite('', 'counter', { at: [104, -290] }),
  sprite('fSpr', 'book', { at: [45, -165] }),
  sprite('eSpr1', 'pen', { at: [200, -213] }),
  sprite('buyer', 'buyer', { at: [-190, -225] }),
);

export const texts: LevelTexts = {
  win: '老板抹了个零，一元成交！',
  over: '一元硬币踮起脚，够不着价钱',
  tips: ['价钱是用什么写在黑板上的？', '在黑板的“0”上来回擦，把它擦掉'],
  share: '揣着一元钱进书店，能带走什么？',
};
