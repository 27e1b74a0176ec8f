import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { keypad } from '../../level/pads/Keypad.ts';

export default levelScene(
  '爷爷忘了密码，快帮他打开！',
  sprite('study', 'study', { at: [0, -60] }),
  // Whatever is put down on the keypad stays in sight.
  keypad('resultLab', {
    at: [0, -241],
    scale: 0.8,
    keys: 'AWRDEOHSYP',
    last: '',
    columns: 5,
    longest: 6,
    empty: '请输入密码',
    forgets: 0,
    marksLine: true,
  }),
  sprite('key', 'key', { at: [196, 30] }),
  sprite('insurance', 'insurance_1', { at: [100, 86] }, node('collider', { at: [58, 23], size: [44, 62] })),
  node('keyParent'),
);

export const texts: LevelTexts = {
  win: '密码忘了不怕，有钥匙！',
  over: '保险箱抿着嘴，一条缝也没开',
  tips: ['保险箱后面露出了什么？', '把保险箱拖到一边，再把钥匙拖进锁孔'],
  share: '密码忘光了，你能打开保险箱吗？',
};
