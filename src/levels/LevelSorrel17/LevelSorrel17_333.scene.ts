import { label } from '../../engine/label.ts';
import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

/** A balloon's picture has its string below; the sign stands on the balloon itself. */
const balloon = (name: string, sign: string, x: number, y: number, picture: string) =>
  sprite(name, picture, { at: [x, y] }, label('', sign, { at: [0, 62], fontSize: 68, bold: true, color: '#fffdf7' }));

export default levelScene(
  [word('title1', '动'), word('title2', '1'), word('', '个数字，让等式成立')],
  sprite('party', 'party', { at: [0, -60] }),
  sprite('balloon', 'violet', { at: [136, 110], active: false }),
  node('checkNode', { at: [136, 172], size: [86, 110] }),
  balloon('text1', '5', -236, 118, 'red'),
  balloon('text2', '+', -143, 96, 'blue'),
  balloon('text3', '5', -50, 122, 'green'),
  balloon('text4', '=', 43, 98, 'blue'),
  balloon('text5', '0', 232, 114, 'red'),
  sprite('girl', 'girl', { at: [0, -239] }),
);

export const texts: LevelTexts = {
  win: '5+5=10，十岁生日快乐！',
  over: '照这么算，寿星还没出生呢',
  tips: ['这里少了个数字，题目里有没有？', '把题目里的“1”拖到0的前面'],
  share: '5+5=0？只动1个数字就对了！',
};
