import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

/** The queue winds from the counter towards us. */
const customer = (index: number) =>
  sprite('role', `role${(index % 3) + 1}`, {
    at: [index % 2 ? -104 : -180, -128 - 38 * index],
    scale: 0.88,
    in: 'roleArr',
  });

export default levelScene(
  '存钱的人太多，柜台忙不过来！',
  sprite('bank', 'bank', { at: [0, -60] }),
  sprite('man1', 'man1', { at: [-100, 76] }),
  sprite('man2', 'man2', { at: [-206, 90] }),
  sprite('counter1', 'counter', { at: [-146, -20] }),
  sprite('sign', 'sign', { at: [146, 66] }),
  sprite('counter2', 'counter', { at: [146, -20] }),
  node('checkNode', { at: [-216, 110], size: [110, 170] }),
  ...[0, 1, 2, 3, 4, 5].map(customer),
);

export const texts: LevelTexts = {
  win: '两个窗口一起办，真快！',
  over: '柜台上正数硬币：一毛，两毛……',
  tips: ['柜台后面，谁还闲着？', '把闲着的同事拖到右边的柜台'],
  share: '银行排长队，怎么办？',
};
