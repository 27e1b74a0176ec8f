import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '小花没精神，快帮帮它',
  sprite('', 'garden', { at: [0, -60] }),
  sprite('sun', 'sun', { at: [182, 188], scale: 0.94 }),
  sprite('clouds', 'clouds', { at: [148, 172] }),
  sprite('flower', 'flower_1', { at: [-60, -160] }),
);

export const texts: LevelTexts = {
  win: '晒晒太阳，心情就开花了！',
  over: '小花有气无力：今天不营业',
  tips: ['小花在等谁露脸？', '把乌云从太阳前面拖开'],
  share: '这朵小花为什么不开心？',
};
