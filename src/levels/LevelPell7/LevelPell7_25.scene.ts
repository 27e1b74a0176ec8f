import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '三枚硬币都不见了，帮他找齐',
  sprite('', 'train', { at: [0, -60] }),
  sprite('sofa', 'sofa', { at: [-130, -260] }),
  sprite('man', 'man', { at: [170, -206] }),
  sprite('coin_curtain', 'coin', { at: [-40, 70] }),
  sprite('coin_pillow', 'coin', { at: [-150, -236] }),
  sprite('coin_hair', 'coin', { at: [170, -72] }),
  sprite('curtain_close', 'curtain_close', { at: [0, 80] }),
  inFrame(sprite('pillow', 'pillow', { at: [-150, -236] }), sprite('hair', 'hair', { at: [170, -68] })),
);

export const texts: LevelTexts = {
  win: '三枚都在，买冰棍去喽！',
  over: '冰棍在招手，硬币躲猫猫',
  tips: ['屋里有哪些东西能遮住硬币？', '点一下窗帘，再把枕头和他的帽子拖开'],
  share: '说好买冰棍，硬币怎么一枚也找不到？',
};
