import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { keypad } from '../../level/pads/Keypad.ts';

export default levelScene(
  '影子知道密码，打开保险箱吧',
  sprite('theatre', 'theatre', { at: [0, -60] }),
  sprite('icon', 'icon', { at: [196, 26] }),
  keypad('keypad', {
    at: [0, -246],
    scale: 0.78,
    keys: 'AWRDEOHSYP',
    last: '',
    columns: 5,
    longest: 8,
    empty: '请输入密码',
    marksLine: true,
  }),
);

export const texts: LevelTexts = {
  win: '影子排好队，就是密码！',
  over: '保险箱闭紧嘴巴，半句不漏',
  tips: ['看看幕布上是谁的影子，它带着哪个字母？', '按影子的顺序输入SHADOWER'],
  share: '八个影子排成一排，密码是什么？',
};
