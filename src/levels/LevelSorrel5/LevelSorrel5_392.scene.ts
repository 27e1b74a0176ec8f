import type { LevelTexts } from '../../level/levelScene.ts';
import { pocketSearch } from './pockets.ts';

export default pocketSearch(
  '爷爷的四副眼镜，帮他找回来！',
  [
    [280, 70],
    [334, 402],
    [84, 476],
    [480, 350],
  ],
  [-215, 175],
);

export const texts: LevelTexts = {
  win: '找到啦，一副看报一副看你！',
  over: '爷爷眯着眼，冲挂钟问好',
  tips: ['爷爷随手一放，会放在哪儿？', '把方镜子拖到帽子、毛衣口袋、书堆和茶壶上'],
  share: '爷爷的眼镜会捉迷藏！',
};
