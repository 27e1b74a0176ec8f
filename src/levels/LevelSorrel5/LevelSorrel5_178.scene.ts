import { node } from '../../engine/plan.ts';
import { AREA } from '../../engine/scenes.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { keypad } from '../../level/pads/Keypad.ts';

export default levelScene(
  '门锁要四位密码，是多少？',
  sprite('porch', 'porch', { at: [0, -60] }),
  sprite('boy', 'boy1', { at: [-190, -250] }),
  sprite('door', 'door1', { at: [140, -130] }),
  sprite('password', 'password1', { at: [105, -140] }),
  node(
    'mainLayer',
    { size: [AREA.width, AREA.height], active: false },
    sprite(
      'passwordBG',
      'password2',
      { at: [132, -95] },
      keypad('keypad', { scale: 0.73, keys: '123456789*0#', last: '', columns: 3, empty: '' }),
    ),
  ),
  sprite('ghost', 'ghost', { at: [-165, -20], opacity: 0, active: false }),
);

export const texts: LevelTexts = {
  win: '0499，一位都不能少！',
  over: '门锁板着脸，还在等密码',
  tips: ['500减1只有三位，还有一位填什么？', '点门上的锁，输入0499，再点“确定”'],
  share: '500减1，怎么变成四位密码？',
};
