import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '外面好冷，让小象进城堡吧',
  sprite('night', 'night', { at: [0, -60] }),
  sprite(
    'castle',
    'castle',
    { at: [66, -370], anchor: [0.5, 0], scale: 0.3 },
    node('door', { at: [0, 92], size: [190, 190] }),
  ),
  node('castleCheckNode', { at: [72, -270], size: [300, 260] }),
  sprite('elephant', 'elephant', { at: [-180, -290] }),
);

export const texts: LevelTexts = {
  win: '城堡变大，小象暖和啦！',
  over: '小象只塞进一个鼻尖',
  tips: ['小象变不小，那城堡呢？', '两根手指把城堡放大'],
  share: '冷风呼呼吹，小象的城堡怎么这么小？',
};
