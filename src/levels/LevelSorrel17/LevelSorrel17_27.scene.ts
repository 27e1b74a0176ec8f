import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const fish = (name: string, x: number, y: number, active = true) =>
  sprite(name, 'fish', { at: [x, y], active, in: 'fishArr' });
const bubble = (x: number, y: number, scale = 1) => sprite('bubble', 'bubble', { at: [x, y], scale });

export default levelScene(
  '只有一条是真鱼，让它露馅',
  sprite('shop', 'shop', { at: [0, -60] }),
  sprite('tank', 'tank', { at: [0, -80] }),
  bubble(-30, 84),
  bubble(-12, 40, 0.6),
  bubble(222, -20, 0.8),
  fish('fish1', -150, 30),
  fish('fish2', 120, 46),
  fish('fish3', -10, -160),
  fish('fish4', 142, -84),
  fish('fish5', 142, -84, false),
  fish('fish6', -168, -104),
);

export const texts: LevelTexts = {
  win: '真鱼吓醒了，瞪着你呢！',
  over: '每条鱼都装作没看见你',
  tips: ['牌子上写着不许做什么？', '使劲摇几下手机'],
  share: '一缸假鱼里藏着一条真鱼',
};
