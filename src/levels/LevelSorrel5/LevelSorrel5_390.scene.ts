import type { LevelTexts } from '../../level/levelScene.ts';
import { pocketSearch } from './pockets.ts';

export default pocketSearch(
  '坐车要四枚硬币，帮奶奶凑齐！',
  [
    [280, 74],
    [222, 398],
    [84, 462],
    [474, 462],
  ],
  [-255, 147],
);

export const texts: LevelTexts = {
  win: '四枚齐了，奶奶扶稳咯！',
  over: '司机不催，奶奶慢慢掏',
  tips: ['奶奶身上，哪里装得下硬币？', '把方镜子拖到帽子、大衣口袋、手提包和菜篮上'],
  share: '奶奶要坐车，零钱躲在哪儿？',
};
