import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '冰箱太重了，快把它弄走！',
  sprite('space', 'space', { at: [0, -60] }),
  node('checkNode', { at: [0, -225], size: [580, 370] }),
  sprite('hole', 'hole', { at: [0, -235], scale: 0.36 }),
  sprite('rope', 'rope', { at: [0, 138] }),
  sprite('fridge', 'fridge', { at: [0, 10] }),
  sprite('ufo', 'ufo', { at: [0, 222], scale: 0.95 }),
  sprite('scissors', 'scissors', { at: [205, -30] }),
);

export const texts: LevelTexts = {
  win: '黑洞一口吞，连渣都不剩！',
  over: '外星人冒冷汗，后悔买大了',
  tips: ['地上那个小黑洞，胃口能不能变大？', '两根手指把黑洞放大，再把剪刀拖到绳子上'],
  share: '外星人钓到一台冰箱，怎么办？',
};
