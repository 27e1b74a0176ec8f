import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { customTextManager, nameTag } from '../../level/panels/CustomTextManager.ts';

export default levelScene(
  '怎样让他俩同时过河？',
  sprite('shore', 'shore', { at: [0, -60] }),
  sprite('river', 'river', { at: [0, -215] }),
  sprite('ship', 'ship', { at: [0, -280], scale: 0.4, leastGrip: 120 }),
  sprite('role_1', 'role_1', { at: [-210, -150] }, nameTag('A', [0, 130])),
  sprite('role_2', 'role_2', { at: [210, -190] }, nameTag('B', [0, 130])),
  sprite('urine_1', 'urine', { at: [-50, -142], scale: [-1, 1], active: false }),
  sprite('urine_2', 'urine', { at: [50, -190], active: false }),
  sprite('text', 'text', { at: [0, 190], active: false }),
  customTextManager({ people: 2 }),
);

export const texts: LevelTexts = {
  win: '木筏变大桥，一起过河！',
  over: '两人隔河猜拳，谁也没赢',
  tips: ['木筏要是能变大，会像什么？', '两根手指把木筏放大'],
  share: '一只小木筏，两个人都想过河',
};
