import { label } from '../../engine/label.ts';
import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

/** Two rows of three, and one where the two other strings cross. */
const places: [x: number, y: number][] = [
  [-200, 210],
  [0, 210],
  [200, 210],
  [0, 0],
  [-200, -210],
  [0, -210],
  [200, -210],
];

const numbers = {
  fontSize: 56,
  bold: true,
  color: '#fffdf7',
  outline: { color: '#1f6b4a', width: 5 },
  at: [0, -14] as [number, number],
};
const string = (y: number, rotation: number, length: number) =>
  sprite('', 'line', { at: [0, y], rotation, size: [length, 14] });

export default levelScene(
  '只换两个数，让每条线的和相等',
  sprite('', 'snow', { at: [0, -60] }),
  sprite('role', 'puzzled', { at: [0, -72] }),
  node(
    'lines',
    { at: [0, -60] },
    string(210, 0, 400),
    string(-210, 0, 400),
    string(0, 46.4, 580),
    string(0, -46.4, 580),
  ),
  node(
    'gifts',
    { at: [0, -60] },
    ...places.map((at, index) => sprite('', 'gift', { at }, label('', `${index + 1}`, numbers))),
  ),
);

export const texts: LevelTexts = {
  win: '每条线都是十二，真整齐！',
  over: '圣诞老人一算账，胡子翘上天',
  tips: ['每条线加起来，该是多少才对？', '把1拖到7上，让它俩换位置；挪乱了就先点“重玩”'],
  share: '七份礼物，怎么摆才公平？',
};
