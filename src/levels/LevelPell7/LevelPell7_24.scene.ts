import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '请最大的那头猪亮相！',
  sprite('', 'farm', { at: [0, -60] }),
  node(
    'pigs',
    {},
    sprite('pig1', 'pig1', { at: [-165, -106] }),
    sprite('pig2', 'pig2', { at: [176, -130] }),
    sprite('pig3', 'pig3', { at: [-120, -300] }),
  ),
  sprite('man', 'man1', { at: [116, -396], anchor: [0.5, 0], scale: 0.34, leastGrip: 220 }),
);

export const texts: LevelTexts = {
  win: '打足了气，他才是最大的！',
  over: '小猪们个个心里想：我最大！',
  tips: ['哪头“猪”穿的是充气服？', '两根手指把他的充气服放大'],
  share: '最大的猪在哪儿？别只看眼前',
};
