import { label } from '../../engine/label.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

/** A row of magnets, each named after its digit. */
const magnets = (digits: string, y: number, picture: string) =>
  [...digits].map((digit, column) =>
    sprite(
      digit,
      picture,
      { at: [-60 + column * 126, y], in: 'numNodeArr' },
      label('Label', digit, { fontSize: 84, bold: true, color: '#fffdf7' }),
    ),
  );

export default levelScene(
  '交换冰箱贴，把加法算对',
  sprite('fridge', 'fridge', { at: [0, -60] }),
  sprite('icon', 'icon', { at: [20, 65] }),
  sprite('bt', 'bt', { at: [190, -325] }),
  ...magnets('213', 218, 'red'),
  ...magnets('948', 88, 'blue'),
  ...magnets('567', -82, 'violet'),
);

export const texts: LevelTexts = {
  win: '加法对上了，奖一支冰淇淋！',
  over: '冰箱贴站错了队，还挺自豪',
  tips: ['二百多加九百多，会只有五百多吗？', '把3拖到9上换位置，219+348=567'],
  share: '冰箱上的加法，你能修好吗？',
};
