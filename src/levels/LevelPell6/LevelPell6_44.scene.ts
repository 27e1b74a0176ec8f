import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { keypad } from '../../level/pads/Keypad.ts';

export default levelScene(
  '石头下面压着几？',
  sprite('icon', 'icon', { at: [0, 123] }, node('', { at: [206, -80], size: [90, 60] })),
  sprite('stone', 'stone', { at: [204, 50] }),
  keypad('keypad', {
    at: [0, -244],
    scale: 0.86,
    keys: '12345678',
    last: '90',
    empty: '请输入答案',
    longest: 7,
    forgets: 0,
  }),
);

export const texts: LevelTexts = {
  win: '5加8，石头下面就是13！',
  over: '小兔子在对岸偷笑呢',
  tips: ['1加2是3，2加3是5，后面呢？', '把石头拖开，下面写着13，输入13'],
  share: '1、1、2、3、5、8，下一个是几？',
};
