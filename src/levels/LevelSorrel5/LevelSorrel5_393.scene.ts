import type { LevelTexts } from '../../level/levelScene.ts';
import { pocketSearch } from './pockets.ts';

export default pocketSearch(
  '有四只小猫偷偷跟来，找找看',
  [
    [280, 68],
    [280, 360],
    [82, 438],
    [482, 470],
  ],
  [-215, 200],
);

export const texts: LevelTexts = {
  win: '都到齐了，一起去旅行！',
  over: '“喵！”她赶紧假装咳嗽',
  tips: ['小猫爱往暖和的地方钻，哪儿最暖和？', '把方镜子拖到帽子、卫衣口袋、行李箱和背包上'],
  share: '行李里怎么有喵喵声？',
};
