import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '让公鸡马上打鸣！',
  sprite('sky', 'night', { at: [0, -60] }),
  node('checkNode', { at: [0, 150], size: [580, 280] }),
  node('sunNode', { at: [46, -112], size: [150, 150] }, sprite('sun', 'sun')),
  sprite('wall2', 'wall2', { at: [203, -231] }),
  sprite('wall1', 'wall1', { at: [46, -231] }),
  sprite('rooster', 'rooster', { at: [-160, -130] }),
  sprite('efficacy', 'efficacy', { at: [30, 60], active: false }),
);

export const texts: LevelTexts = {
  win: '太阳晒屁股啦，喔喔喔！',
  over: '公鸡梦里倒是叫得挺响',
  tips: ['公鸡什么时候才打鸣？', '把墙后面的太阳拖到天上去'],
  share: '天还没亮，公鸡就得上班？',
};
