import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { keypad } from '../../level/pads/Keypad.ts';

export default levelScene(
  '一年里，有几个月有28天？',
  sprite('hall', 'hall', { at: [0, -60] }),
  sprite('months', 'months', { at: [0, 120] }),
  keypad('keypad', { at: [0, -232], scale: 0.78, keys: '12345678', last: '90' }),
);

export const texts: LevelTexts = {
  win: '每个月都有第28天呀！',
  over: '日历急得自己翻了一遍',
  tips: ['题目说了“只有”28天吗？', '每个月都有28天，输入12'],
  share: '有28天的月份，你第一反应是几个？',
};
