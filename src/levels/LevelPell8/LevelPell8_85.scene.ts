import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '帮小兔子找到回家的路',
  sprite('labyrinth', 'labyrinth', { at: [0, -60] }),
  sprite('home', 'home_1', { at: [200, 196], size: [140, 140] }),
  sprite('rabbit', 'rabbit', { at: [-206, -318] }),
  sprite('cage_1', 'cage', { at: [200, 202] }),
  sprite('cage_2', 'cage', { at: [-206, 206] }),
  sprite('cage_3', 'cage', { at: [200, -318] }),
);

export const texts: LevelTexts = {
  win: '到家啦，开饭！',
  over: '一桌好菜，就等小兔子了',
  tips: ['小兔子家的门口，罩着什么？', '先把右上角家门口的笼子拖开，再把小兔子拖回家'],
  share: '小兔子明明到了家门口，却进不去！',
};
