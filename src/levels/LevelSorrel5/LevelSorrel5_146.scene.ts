import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '盔甲太重了，快帮她脱下来',
  sprite('castle', 'castle', { at: [0, -60] }),
  sprite('stored', 'coat', { at: [-158, -98], scale: 0.9, active: false }),
  sprite('girl', 'girl', { at: [125, -70] }),
  sprite('coat', 'coat', { at: [125, -137] }),
);

export const texts: LevelTexts = {
  win: '脱下盔甲，跑得比马还快！',
  over: '地板咔嚓一声：这盔甲我也吃不消',
  tips: ['五十公斤呢！你用了几根手指？', '两根手指同时按住盔甲，拖到旁边'],
  share: '骑士小姐累坏了，盔甲有五十公斤！',
};
