import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '毒蛇拦路，公鸡该怎么办？',
  sprite('path', 'path', { at: [0, -60] }),
  node('coop', { at: [-202, -25], size: [164, 130] }),
  sprite('snake', 'snake', { at: [168, -76] }),
  sprite('rooster', 'roosterStand', { at: [-50, -190] }),
);

export const texts: LevelTexts = {
  win: '三十六计，溜为上计！',
  over: '毒蛇扭扭腰，嘶嘶直乐',
  tips: ['打不过的时候，聪明人会怎么做？', '按住公鸡往左一划，让它掉头就跑'],
  share: '公鸡遇上毒蛇，打还是不打？',
};
