import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '帮小牛顶赢大牛！',
  sprite('', 'farm', { at: [0, -60] }),
  // Whoever makes him smaller begins with both fingers beside him.
  sprite('ox1', 'ox1', { at: [146, -310], anchor: [0.5, 0], leastGrip: 330 }),
  sprite('ox2', 'ox2', { at: [-150, -322], anchor: [0.5, 0] }),
);

export const texts: LevelTexts = {
  win: '个头一变，小牛天下无敌！',
  over: '大牛低头找了找：对手呢？',
  tips: ['小牛力气不小，吃亏在哪儿？', '两根手指把小牛放大'],
  share: '小牛不服气，要跟大牛比一比！',
};
