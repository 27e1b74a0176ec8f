import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '哪种蔬菜最大？',
  sprite('stall', 'stall', { at: [0, -60] }),
  sprite('pumkin', 'pumkin', { at: [-168, 62], scale: 0.9 }),
  sprite('carrot', 'carrot', { at: [162, 0], scale: 0.9 }),
  sprite('eggplant', 'eggplant', { at: [-134, -220] }),
  sprite('cabbage', 'cabbage', { at: [110, -222] }),
);

export const texts: LevelTexts = {
  win: '卷心菜一展开，谁也比不过！',
  over: '南瓜坐得最稳，可惜不比坐功',
  tips: ['哪种蔬菜还蜷着身子？', '卷心菜的叶子铺开来最大，点它'],
  share: '南瓜、茄子、卷心菜，谁是老大？',
};
