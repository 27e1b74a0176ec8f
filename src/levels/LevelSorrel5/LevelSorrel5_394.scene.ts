import type { LevelTexts } from '../../level/levelScene.ts';
import { pocketSearch } from './pockets.ts';

export default pocketSearch(
  '宝箱有四把锁，快把钥匙找齐！',
  [
    [280, 46],
    [224, 512],
    [478, 440],
    [84, 330],
  ],
  [-215, -215],
);

export const texts: LevelTexts = {
  win: '咔嗒咔嗒，宝箱开啦！',
  over: '螃蟹举起钳子：要不我来撬？',
  tips: ['船长怕丢，会把几把钥匙放在一起吗？', '把方镜子拖到帽子、左边的靴子、木桶和鹦鹉上'],
  share: '船长忘了钥匙藏在哪儿！',
};
