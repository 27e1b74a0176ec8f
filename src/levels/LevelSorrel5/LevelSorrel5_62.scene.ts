import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { keypad } from '../../level/pads/Keypad.ts';

/** As on every telephone. */
const letters = { 2: 'ABC', 3: 'DEF', 4: 'GHI', 5: 'JKL', 6: 'MNO', 7: 'PQRS', 8: 'TUV', 9: 'WXYZ' };

export default levelScene(
  '头发太长啦，给理发师TONY打个电话',
  sprite('shop', 'shop', { at: [0, -60] }),
  sprite('client', 'client', { at: [-190, -205] }),
  inFrame(sprite('ghost', 'ghost', { at: [-190, -330], active: false })),
  sprite('phone', 'phone', { at: [98, -62] }),
  keypad('keyboard', {
    at: [98, -58],
    scale: 0.85,
    keys: '123456789*0#',
    last: '',
    columns: 3,
    letters,
    empty: '',
    longest: 4,
    hasty: true,
    forgets: 0.6,
  }),
);

export const texts: LevelTexts = {
  win: '8669就是TONY，头发剪好啦！',
  over: '嘟嘟嘟……刘海又长了一寸',
  tips: ['按键上除了数字，还写着什么？', 'T在8上，O和N在6上，Y在9上：输入8669'],
  share: '只知道名字，不知道号码，电话怎么打？',
};
