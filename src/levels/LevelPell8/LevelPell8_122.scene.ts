import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const fruit = (x: number, y: number) => sprite('', 'fruit', { at: [x, y] });
const leak = (x: number, y: number, rotation: number) => sprite('', 'leak', { at: [x, y], rotation });

export default levelScene(
  '船漏水了，快堵住！',
  sprite('bg', 'bg', { at: [0, -60] }),
  sprite('ship', 'ship', { at: [0, -70] }),
  sprite('role', 'role_1', { at: [-60, -96], scale: 0.93 }),
  // He stands in it.
  sprite('', 'bilge', { at: [0, -70] }),
  node('waters', {}, leak(-205, -85, 0), leak(45, -275, -90), leak(205, -95, 180)),
  node('fruits', {}, fruit(78, 115), fruit(158, 115), fruit(238, 115), fruit(-205, 115)),
);

export const texts: LevelTexts = {
  win: '柚子堵得严严实实！',
  over: '哗啦啦，船舱快成鱼缸了',
  tips: ['三个洞都圆溜溜的，船上还有什么是圆的？', '把三个柚子分别拖到三个漏水的洞上'],
  share: '船底破了三个洞，拿什么来堵？',
};
