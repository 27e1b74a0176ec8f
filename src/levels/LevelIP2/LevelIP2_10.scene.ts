import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '小猪没脸回村见乡亲，帮帮他',
  sprite('village', 'village', { at: [0, -60] }),
  sprite('river', 'river', { at: [0, -341] }),
  sprite('pig', 'pig', { at: [10, -125] }, sprite('face', 'face')),
);

export const texts: LevelTexts = {
  win: '脸又露出来了，回村喽！',
  over: '小鸭歪头看了半天：谁呀？',
  tips: ['小猪脸上糊着什么？', '用手指在小猪脸上来回擦，把泥擦掉'],
  share: '小猪说他没脸回村，怎么办？',
};
