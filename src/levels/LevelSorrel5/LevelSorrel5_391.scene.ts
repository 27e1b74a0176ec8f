import type { LevelTexts } from '../../level/levelScene.ts';
import { pocketSearch } from './pockets.ts';

export default pocketSearch(
  '魔术师藏了四只兔子，快找出来',
  [
    [280, 46],
    [280, 352],
    [84, 476],
    [336, 520],
  ],
  [205, -190],
);

export const texts: LevelTexts = {
  win: '四只都出来谢幕啦！',
  over: '台下嗑着瓜子，等兔子到齐',
  tips: ['除了帽子，他还有哪儿能藏东西？', '把方镜子拖到礼帽、胸口、箱子和右边的裤脚上'],
  share: '魔术师忘了兔子在哪儿，帮帮他！',
};
