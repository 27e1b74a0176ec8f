import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '小猫躲进了外套，快找它出来',
  sprite('snow', 'snow', { at: [0, -60] }),
  sprite('girl1', 'girl1', { at: [145, -40] }),
  sprite('chest1', 'chest1', { at: [145, -60], active: false }),
  node('chestCheckNode1', { at: [145, -60], size: [150, 170] }),
  sprite('girl2', 'girl2', { at: [-145, -40] }),
  sprite('chest2', 'chest2', { at: [-145, -60], active: false }),
  node('chestCheckNode2', { at: [-145, -60], size: [150, 170] }),
);

export const texts: LevelTexts = {
  win: '脚印早就告诉你啦，喵！',
  over: '两件外套，没一件肯承认',
  tips: ['雪地上的小脚印，通到谁那儿？', '把右边外套的拉链往下一划，放小猫出来'],
  share: '雪地里“喵”的一声，小猫躲在谁那儿？',
};
