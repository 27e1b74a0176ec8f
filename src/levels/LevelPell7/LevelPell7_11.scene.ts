import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [word('', '小海盗上台啦，还缺什么'), sprite('question', 'question', { leastGrip: 90 })],
  sprite('theatre', 'theatre', { at: [0, -60] }),
  sprite('pirate', 'pirate', { at: [0, -130] }, node('collider', { at: [112, 22], size: [90, 100] })),
  sprite('ship', 'ship', { at: [0, -316] }),
);

export const texts: LevelTexts = {
  win: '弯弯的问号，正好当铁钩',
  over: '大幕拉开，她吓得忘了词',
  tips: ['海盗船长的手上，少了什么弯弯的东西？', '把题目末尾的问号拖到她举起的手上'],
  share: '小海盗的铁钩不见了，谁来帮她变一个？',
};
