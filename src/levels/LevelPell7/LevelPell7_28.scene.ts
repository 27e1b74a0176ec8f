import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '鱼摊老板考考你：等于什么？',
  sprite('', 'stall', { at: [0, -60] }),
  sprite('frame', 'frame', { at: [190, 160] }),
  sprite('fish_2', 'fish2', { at: [50, -176] }),
  sprite('fish_3', 'fish', { at: [200, -176] }),
  sprite('cat_2', 'cat', { at: [-170, -310] }),
);

export const texts: LevelTexts = {
  win: '猫加鱼，等于吃饱的猫！',
  over: '小猫眯着眼，心思不在算术上',
  tips: ['猫碰到鱼，鱼还会在吗？', '先把小猫拖到橙色的鱼上，再拖进框里'],
  share: '猫加鱼等于什么？不是猫鱼哦',
};
