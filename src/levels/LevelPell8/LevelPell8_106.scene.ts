import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '不许倒，让水自己跑进杯子',
  sprite('', 'kitchen', { at: [0, -60] }),
  sprite('role', 'role', { at: [-140, -40] }),
  sprite('desk', 'desk', { at: [0, -295] }),
  sprite('water', 'water', { at: [0, -225], size: [350, 96] }),
  sprite('candle', 'candle', { at: [0, -154] }),
  sprite('box_fire_2', 'box_fire_2', { at: [0, -76], active: false }),
  sprite('cup', 'cup', { at: [212, -285] }),
  sprite('match', 'match', { at: [-195, -335] }, sprite('fire_1', 'fire_1', { at: [62, 44], active: false })),
);

export const texts: LevelTexts = {
  win: '咕噜噜，水自己爬进去了！',
  over: '盘子里的水，乐得清闲',
  tips: ['火苗会把杯子里的什么用掉？', '把火柴拖到蜡烛上点着，再把杯子拖过去罩住它'],
  share: '手不能碰盘子，水怎么进杯子？',
};
