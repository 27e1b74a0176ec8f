import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '哪种蔬菜最大？',
  sprite('kitchen', 'kitchen', { at: [0, -60] }),
  sprite('pumkin', 'pumkin', { at: [-140, 60] }),
  sprite('carrot', 'carrot', { at: [155, 35] }),
  sprite('eggplant', 'eggplant', { at: [-150, -220] }),
  sprite('cabbage', 'cabbage', { at: [140, -220] }),
);

export const texts: LevelTexts = {
  win: '叶子一片片铺开，它最大！',
  over: '别被眼前的个头骗了',
  tips: ['有的蔬菜还没舒展开', '白菜的叶子铺开来最大，点它'],
  share: '哪种蔬菜最大？可不是南瓜哦',
};
