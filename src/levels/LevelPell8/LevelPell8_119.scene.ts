import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '怎样混进金像的队伍？',
  sprite('bg', 'bg', { at: [0, -60] }),
  sprite('sun', 'sun', { at: [165, 205] }),
  inFrame(sprite('could', 'could', { at: [165, 195] })),
  node('collider', { at: [-70, -60], size: [110, 200] }),
  sprite('role', 'role_1', { at: [150, -260], scale: 1.25 }),
  sprite('weapons_1', 'weapons_1', { at: [-103, -38] }),
  sprite('weapons_2', 'weapons_1', { at: [-37, -38], scale: [-1, 1] }),
);

export const texts: LevelTexts = {
  win: '晒得金灿灿，谁也没发现',
  over: '金像们眼珠一转：新来的？',
  tips: ['他和别的金像差在哪儿？晒一晒会变色吗？', '别碰他，先把云朵从太阳前面拖开'],
  share: '别人都金灿灿的，就他灰扑扑，怎么办？',
};
