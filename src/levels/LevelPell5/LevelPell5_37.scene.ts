import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '粉笔用完了，怎么让等式成立？',
  sprite('', 'ground', { at: [0, -60] }),
  sprite('sun', 'sun', { at: [-190, 202] }),
  sprite('fSpr', 'fPic', { at: [-190, -20] }),
  sprite('equalSpr', 'equalPic', { at: [-8, -20] }),
  sprite('eSpr1', 'fPic', { at: [190, -20] }),
  sprite('eSpr2', 'ePic', { at: [194, -105] }),
  node('checkNode', { at: [200, -110], size: [200, 110] }),
);

export const texts: LevelTexts = {
  win: '抹掉一横，两边都是F！',
  over: '太阳撇撇嘴：这也能画等号？',
  tips: ['添不了笔画，能不能少一笔？', '用手指来回擦E最下面的一横'],
  share: '没有粉笔，也能改对地上的算式？',
};
