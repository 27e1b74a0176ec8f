import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const path = (name: string, ...points: [x: number, y: number][]) =>
  node(name, {}, ...points.map(at => node('', { at })));

export default levelScene(
  '走到终点，别弄脏新鞋',
  sprite('maze', 'maze', { at: [0, -60] }),
  sprite('line_1', 'line_1', { at: [0, -150], active: false }),
  sprite('line_2', 'line_2', { at: [-103, -150], active: false }),
  sprite('line_3', 'line_2', { at: [103, -150], scale: [-1, 1], active: false }),
  sprite('feces', 'feces', { at: [0, -100], scale: 0.7 }),
  node('collider', { at: [0, 22], size: [130, 130] }, sprite('startSp', 'start')),
  path('points_1', [0, -222]),
  path('points_2', [0, 99], [-205, 99], [-205, -222], [0, -222]),
  path('points_3', [0, 99], [205, 99], [205, -222], [0, -222]),
  sprite('girl', 'girl', { at: [0, 214] }),
  sprite('face', 'face', { at: [150, -170], active: false }),
);

export const texts: LevelTexts = {
  win: '绕一绕，鞋子干干净净！',
  over: '新鞋头一天上班，有点紧张',
  tips: ['箭头指着的路上，有什么？', '把箭头往左一划，再点女孩'],
  share: '穿着新鞋，怎么走才不沾泥？',
};
