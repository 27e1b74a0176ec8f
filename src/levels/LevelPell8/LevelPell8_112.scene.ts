import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '螃蟹夹住他不放，怎么办？',
  sprite('sea', 'sea', { at: [0, -60] }),
  node('collider', { at: [0, 25], size: [640, 270] }),
  sprite('role', 'role_1', { at: [20, -245] }, node('crab', { at: [-45, -70], size: [90, 80] })),
);

export const texts: LevelTexts = {
  win: '螃蟹回家，屁股得救！',
  over: '哎哟！螃蟹说还没夹够呢',
  tips: ['螃蟹的家在哪儿？', '把他拖到海水里泡一泡，螃蟹自己就松开了'],
  share: '身后挂着只螃蟹，跑再快也甩不掉！',
};
