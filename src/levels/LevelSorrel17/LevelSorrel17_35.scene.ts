import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { numberPad } from '../../level/pads/NumberPad.ts';

export default levelScene(
  '数一数，下面有几只蜗牛？',
  sprite('garden', 'garden', { at: [0, -60] }),
  sprite('nail', 'nail', { at: [0, -75] }),
  inFrame(sprite('leaf', 'leaf', { at: [-320, 165] })),
  numberPad('pad', { at: [0, -305] }),
);

export const texts: LevelTexts = {
  win: '叶子上还躲着三只呢！',
  over: '蜗牛们说：慢慢数，我们不跑',
  tips: ['叶子上那道亮亮的痕迹，通到哪儿去了？', '把左边的叶子拖出来，还有3只，输入8'],
  share: '下雨天，蜗牛们都出来了，你数得清吗？',
};
