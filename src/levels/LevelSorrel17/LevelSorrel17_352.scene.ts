import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { typedAnswer } from '../../level/pads/TypedAnswer.ts';

export default levelScene(
  '这张纸藏着哪个四字成语？',
  sprite('desk', 'desk', { at: [0, -60] }),
  sprite('paper', 'paper', { at: [0, 0] }),
  typedAnswer('answer', { at: [0, -354], maxLength: 6 }),
);

export const texts: LevelTexts = {
  win: '三和四丢了，正是丢三落四！',
  over: '慢慢猜，成语又不会长腿',
  tips: ['从一数到十，少了哪两个？', '三和四不见了，输入“丢三落四”'],
  share: '一张纸，一个成语，你猜得到吗？',
};
