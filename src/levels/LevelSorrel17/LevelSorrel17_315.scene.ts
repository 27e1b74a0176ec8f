import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { typedAnswer } from '../../level/pads/TypedAnswer.ts';

export default levelScene(
  '世界上最早的人姓什么？',
  sprite('school', 'school', { at: [0, -60] }),
  sprite('pupils', 'pupils', { at: [0, -45] }),
  typedAnswer('answer', { at: [0, -354], maxLength: 4 }),
);

export const texts: LevelTexts = {
  win: '人之初，“姓”本善！',
  over: '学生们齐刷刷低下了头',
  tips: ['“人之初”，下一个字怎么念？', '人之初，性（姓）本善，输入“善”'],
  share: '先生问了个怪问题，全班都答不上来',
};
