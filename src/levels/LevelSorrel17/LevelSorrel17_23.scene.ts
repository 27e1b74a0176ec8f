import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const horse = (x: number, y: number, scale: number | [number, number]) =>
  sprite('animal', 'animal', { in: 'animalArr', at: [x, y], scale });

export default levelScene(
  '有只独角兽藏在这儿，让它现身',
  sprite('', 'forest', { at: [0, -60] }),
  horse(-128, 18, 0.78),
  horse(140, 15, [-0.82, 0.82]),
  horse(-60, -175, 1.05),
  sprite('horn', 'horn', { at: [187, -242] }),
  sprite('grass1', 'grass1', { at: [190, -300] }),
  sprite('garbage', 'garbage', { at: [30, -350] }),
  sprite('grass2', 'grass2', { at: [-210, -330] }),
);

export const texts: LevelTexts = {
  win: '戴上角，就是独角兽啦！',
  over: '三匹马你看我，我看你',
  tips: ['草丛里露出来的尖尖是什么？', '把草丛里的角拖到马的头上'],
  share: '全是马，独角兽到底在哪儿？',
};
