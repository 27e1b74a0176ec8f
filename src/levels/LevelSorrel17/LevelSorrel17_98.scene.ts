import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { glove } from './glove.ts';

export default levelScene(
  '你是第一名！快用手势告诉大家',
  sprite('stadium', 'stadium', { at: [0, -60] }),
  sprite('boy', 'boy1', { at: [-166, -130] }),
  glove({ at: [82, -282], scale: 0.92 }),
);

export const texts: LevelTexts = {
  win: '全场沸腾：第一名！',
  over: '记者没看懂，你是第几名呀？',
  tips: ['手指点一下就会弯起来，“1”怎么比？', '只留食指竖着，其他手指都点弯'],
  share: '你是第几名？用手比一比',
};
