import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const whole: [number, number][] = [
  [-60, 200],
  [-190, 60],
  [64, 70],
  [196, -50],
  [-176, -330],
];
const wormy: [number, number][] = [
  [90, 215],
  [-66, 76],
  [196, 95],
  [-90, -60],
  [66, -66],
];

export default levelScene(
  '把完整的苹果点五下',
  sprite('', 'orchard', { at: [0, -60] }),
  node('apple1', {}, ...whole.map(at => sprite('', 'apple1', { at }))),
  node('apple2', {}, ...wormy.map(at => sprite('', 'apple2', { at }))),
  sprite('', 'bush', { at: [-188, -367] }),
);

export const texts: LevelTexts = {
  win: '剩下的苹果，都有虫子在家',
  over: '虫子探出头：进屋请敲门',
  tips: ['一点就飞走？那就再找一个完整的', '树上四个、草丛里一个，没虫洞的各点一下'],
  share: '苹果一点就飞，怎么凑够五下？',
};
