import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { keypad } from '../../level/pads/Keypad.ts';

export default levelScene(
  '自己的手机，密码却忘了！',
  sprite('grass', 'grass', { at: [0, -60] }),
  sprite('phone', 'phone1', { at: [0, -57] }),
  keypad('password', { at: [0, 8], scale: 0.86, longest: 6, secret: true, hasty: true, forgets: 0.7 }),
  sprite('homeNode', 'home', { at: [0, -318] }),
  sprite('blackBG', 'blackBG', { at: [0, -57], active: false }),
  sprite('role', 'role', { at: [0, -60], active: false }),
);

export const texts: LevelTexts = {
  win: '密码会忘，指纹忘不了！',
  over: '手机眯起眼：等等，还没认出你',
  tips: ['不用密码，手机还能怎么认出你？', '按住下面的指纹，别松手'],
  share: '密码忘光了，手机还打得开吗？',
};
