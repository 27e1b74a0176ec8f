import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '鬼屋的门锁着，怎么进去？',
  sprite('house', 'house', { at: [0, -60] }),
  sprite('ghost', 'ghost', { at: [-108, -140] }),
  sprite('door', 'door1', { at: [-120, -110] }, node('doorCheckNode', { size: [170, 260] })),
  sprite('boy', 'boy', { at: [165, -125] }, node('keyCheckNode', { at: [0, -68], size: [70, 56] })),
  sprite('magnet', 'magnet', { at: [-200, -342] }),
  sprite('pin', 'pin', { at: [-10, -328] }),
  sprite('axe', 'axe', { at: [190, -342] }),
  sprite('key', 'key', { at: [165, -193], scale: 0 }),
);

export const texts: LevelTexts = {
  win: '门开啦，小鬼等你好久了！',
  over: '小鬼都排练好了，没人可吓',
  tips: ['看门人的口袋鼓鼓的，里面是什么形状？', '把磁铁拖到看门人的口袋上，再把吸出来的钥匙拖到门上'],
  share: '鬼屋上了锁，你敢进去吗？',
};
