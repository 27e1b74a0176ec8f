import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '石板少了一块，怎么过河？',
  sprite('bg', 'bg', { at: [0, -60] }),
  node('collider', { at: [63, -125], size: [110, 60] }),
  sprite('frog', 'frog', { at: [192, -313] }),
  sprite('diamond', 'diamond', { at: [174, -241], rotation: -5 }),
  sprite('role', 'role_1', { at: [-190, -120], anchor: [0.5, 0.03] }),
);

export const texts: LevelTexts = {
  win: '青蛙头上那块，正好补上！',
  over: '他踩了踩水：有点凉',
  tips: ['少的那块石板，被青蛙拿去干什么了？', '把青蛙头上的石板拖进缺口，再点小男孩'],
  share: '河里的石板少了一块，谁拿走了？',
};
