import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { keypad } from '../../level/pads/Keypad.ts';

export default levelScene(
  '密码就写在屏幕上，快解锁',
  sprite('table', 'table', { at: [0, -60] }),
  sprite('phone', 'phone1', { at: [-65, -57] }),
  keypad('password', { at: [-65, -75], scale: 0.92, longest: 6, secret: true, hasty: true, forgets: 0.7 }),
  sprite('blackBG', 'blackBG', { at: [-65, -57], active: false }),
  sprite('role', 'role', { at: [-65, -60], active: false }),
);

export const texts: LevelTexts = {
  win: '六个圈圈，就是六个0！',
  over: '屏幕纳闷：不是写着吗？',
  tips: ['还没按的时候，屏幕上显示着什么？', '屏幕上的六个圈就是六个0，输入000000'],
  share: '纸条上的密码不对，真的在哪儿？',
};
