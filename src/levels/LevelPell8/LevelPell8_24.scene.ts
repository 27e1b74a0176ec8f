import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '马上出发！怎样才安全？',
  sprite('car', 'car', { at: [0, -60] }),
  sprite('role', 'role_1', { at: [0, -10] }),
  sprite('safety_belt', 'safety_belt_1', { at: [10, 0] }, node('belt', { at: [190, 0], size: [90, 400] })),
  sprite('wheel', 'wheel', { at: [0, -326] }),
  sprite('mobile', 'mobile', { at: [-230, -330] }),
  sprite('axe', 'axe', { at: [-222, -175] }),
  sprite('money', 'money', { at: [205, -345] }),
);

export const texts: LevelTexts = {
  win: '系好安全带，出发！',
  over: '车子哼了两声，没敢动',
  tips: ['坐好以后，手该伸向哪里？', '点一下司机身边垂着的安全带'],
  share: '开车上路，第一件事是什么？',
};
