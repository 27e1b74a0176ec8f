import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '图里有个地方画错了',
  sprite('', 'circus', { at: [0, -60] }),
  sprite('clown', 'clown', { at: [0, -129] }),
  sprite('hat', 'hat', { at: [0, 152] }),
  sprite('ball', 'ball', { at: [-205, -345] }),
  sprite('mask', 'mask', { at: [205, -345] }),
  sprite('circle', 'circle', { at: [181, -34], opacity: 0 }),
);

export const texts: LevelTexts = {
  win: '多画了一根手指，数得真仔细！',
  over: '画家装糊涂：这是谁画的呀？',
  tips: ['数一数，他两只手一样吗？', '点有六根手指的那只手'],
  share: '这张小丑画，哪里画错了？',
};
