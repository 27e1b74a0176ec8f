import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '小鸟飞丢了，把它找出来！',
  sprite('evening', 'evening', { at: [0, -60] }),
  sprite('bird', 'bird', { at: [13, 202] }),
  sprite('house2', 'house2', { at: [45, 205] }),
  sprite('house1', 'house1', { at: [45, -60] }),
  sprite('door', 'door', { at: [45, -172] }),
  sprite('ghost', 'ghost', { at: [45, 25], scale: 0 }),
  node('bellNode', { at: [45, 40], size: [90, 110] }, sprite('bell', 'bell')),
  sprite('boy', 'boy', { at: [-185, -262] }),
  sprite('cage', 'cage', { at: [195, -318] }),
);

export const texts: LevelTexts = {
  win: '它在烟囱后面取暖呢！',
  over: '啾啾！咦，声音从哪儿来？',
  tips: ['抬头看看：谁的尾巴没藏好？', '把烟囱往右拖'],
  share: '笼子门没关好，小蓝鸟玩起了捉迷藏！',
};
