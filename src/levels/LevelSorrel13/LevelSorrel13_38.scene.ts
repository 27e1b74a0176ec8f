import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

/** Two fingertips side by side need room. */
const gap = node('', { size: [26, 10] });

export default levelScene(
  [word('', '把'), gap, word('pingLabel', '苹'), gap, word('guoLabel', '果'), gap, word('otherLabel', '平分给他们俩')],
  sprite('train', 'train', { at: [0, -60] }),
  sprite('boy', 'boy', { at: [-170, -150] }, node('lap', { at: [0, -50] })),
  sprite('girl', 'girl', { at: [170, -150] }, node('lap', { at: [0, -50] })),
  sprite('desk', 'desk', { at: [0, -260] }),
  sprite('apple', 'apple', { at: [0, -112], in: 'appleArr' }),
  sprite('apple', 'apple', { at: [-36, -171], in: 'appleArr' }),
  sprite('apple', 'apple', { at: [36, -171], in: 'appleArr' }),
);

export const texts: LevelTexts = {
  win: '一人一个字，谁也不吃亏！',
  over: '三个苹果挤成一团：别切我！',
  tips: ['桌上的苹果分不匀，别处还有“苹果”吗？', '把题目里的“苹”和“果”分别拖给两个人'],
  share: '三个苹果，两个人怎么平分？',
};
