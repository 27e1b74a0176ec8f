import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '肚子饿了，做点好吃的吧',
  sprite('', 'hills', { at: [0, -60] }),
  sprite('child', 'hungry', { at: [165, -265] }),
  sprite('house', 'house', { at: [-150, -190] }, node('walls', { size: [200, 250] })),
  sprite('cloud', 'cloud', { at: [-130, 160] }),
  sprite('sun', 'sun', { at: [180, 190] }),
  sprite('face', 'face', { at: [180, 190] }),
  sprite('plea', 'plea', { at: [130, -60], active: false }),
);

export const texts: LevelTexts = {
  win: '太阳荷包蛋，开吃咯！',
  over: '她咂咂嘴：空气没放盐',
  tips: ['没有笑脸的太阳，像不像蛋黄？', '先把笑脸拖开，再把太阳拖到云朵上，离房子远一点'],
  share: '肚子咕咕叫，这幅画里有能吃的吗？',
};
