import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '花快渴死了，哪儿有水？',
  sprite('', 'terrace', { at: [0, -60] }),
  sprite('flower', 'flower', { at: [170, -205] }),
  sprite('role', 'role1', { at: [-90, -175] }),
  sprite('urine', 'urine', { at: [126, -205], active: false }),
  node('collider', { at: [-84, -258], size: [140, 144] }),
);

export const texts: LevelTexts = {
  win: '滋——水枪也能浇花！',
  over: '花耷拉着脑袋，嗓子冒烟',
  tips: ['他口袋里插着什么玩具？', '点他口袋里的水枪，给花浇水'],
  share: '没有水壶，怎么给花浇水？',
};
