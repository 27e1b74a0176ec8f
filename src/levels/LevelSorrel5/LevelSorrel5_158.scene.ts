import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '他们俩要干什么？看个明白',
  sprite('room', 'room', { at: [0, -60] }),
  sprite('windowSpr', 'windowSpr', { at: [0, 5] }),
  sprite('man1', 'man1', { at: [-203, -78] }),
  sprite('man2', 'man2', { at: [203, -78] }),
  sprite('curtain', 'curtain1', { at: [0, 5] }),
  sprite('line', 'line', { at: [0, 240] }),
  sprite('bubble', 'bubble', { at: [0, 215], active: false }),
  sprite('bt1', 'bt1', { at: [-190, -330] }),
  sprite('bt2', 'bt2', { at: [0, -330] }),
  sprite('bt3', 'bt3', { at: [190, -330] }),
);

export const texts: LevelTexts = {
  win: '将军！原来是棋逢对手',
  over: '两张脸板得像两块黑板',
  tips: ['答案不在按钮上，帘子后面有什么？', '两根手指放在帘子上，往左右拉开'],
  share: '两个人瞪着眼，谁也不说话……',
};
