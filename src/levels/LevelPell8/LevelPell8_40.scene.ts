import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [word('text', '船长的铁钩去哪儿了'), sprite('ask', 'ask', { leastGrip: 90 })],
  sprite('deck', 'deck', { at: [0, -60] }),
  sprite('role', 'role', { at: [-10, -140] }),
  node('wrist', { at: [112, 114], size: [90, 120] }),
);

export const texts: LevelTexts = {
  win: '问得好，钩子这就有了！',
  over: '鹦鹉跟着喊：去哪儿了？',
  tips: ['题目里有什么也是弯弯的？', '把题目末尾的问号拖到船长举起的手腕上'],
  share: '船长举着手喊：谁看见我的钩子了？',
};
