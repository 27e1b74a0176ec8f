import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '墨汁用完了，怎么画画？',
  sprite('', 'desk', { at: [0, -60] }),
  sprite('paper', 'paper', { at: [-55, 95] }),
  sprite('water', 'water', { at: [215, 190] }),
  sprite('paint', 'paint', { at: [-150, -290] }),
  sprite('jellyfish', 'jellyfish', { at: [115, -305] }),
  sprite('pen', 'pen', { at: [215, 10] }),
);

export const texts: LevelTexts = {
  win: '原来你一肚子墨水！',
  over: '白纸一张，你管这叫雪景？',
  tips: ['桌上的东西里，谁的肚子里有墨？', '先把墨鱼拖到砚台上吐墨，再把毛笔拖过去蘸一蘸'],
  share: '画纸铺好了，墨汁却一滴也不剩！',
};
