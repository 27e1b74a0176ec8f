import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const leg = (x: number) => node('', { at: [x, -149], size: [60, 190] });

export default levelScene(
  '用三支铅笔，写出3和4之间的数',
  sprite('desk', 'desk_1', { at: [0, -60] }),
  node('pencil_1', { at: [-10, 130] }, leg(-62), leg(62), sprite('', 'pencil')),
  sprite('tape', 'tape', { at: [-50, 130], rotation: 6 }),
  sprite('tape', 'tape', { at: [44, 130], rotation: -5 }),
  sprite('pencil_2', 'pencil', { at: [-128, -300], rotation: -14, leastGrip: 80 }),
  sprite('pencil_3', 'pencil', { at: [148, -320], rotation: 12, leastGrip: 80 }),
);

export const texts: LevelTexts = {
  win: '原来是圆周率π！',
  over: '3和4中间，那位没到场',
  tips: ['3.14159……它的外国名字怎么写？', '把下面两支铅笔都拖到粘住的那支底下，摆成“π”'],
  share: '三支铅笔不写字，也能摆出一个数！',
};
