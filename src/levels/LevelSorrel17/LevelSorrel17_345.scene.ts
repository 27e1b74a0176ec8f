import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '怎样才能最快划到小岛？',
  node(
    'checkNode',
    { at: [0, -60], size: [580, 700] },
    sprite('river', 'river'),
    sprite('island', 'island', { at: [24, -28], anchor: [0.5, 0.12], scale: 0.3 }),
    sprite('boating', 'boating', { at: [-20, -165] }),
  ),
);

export const texts: LevelTexts = {
  win: '不用划，小岛自己来了！',
  over: '椰子都熟了，船还在原地',
  tips: ['船过不去，小岛能不能过来？', '两根手指把小岛放大'],
  share: '不用桨，也能一秒上岛',
};
