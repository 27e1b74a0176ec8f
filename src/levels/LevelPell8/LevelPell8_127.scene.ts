import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const leaf = (x: number, y: number, rotation: number) => sprite('', 'leaf', { at: [x, y], rotation });
const place = (x: number, y: number) => node('', { at: [x, y] });

export default levelScene(
  '天冷没被子，给她盖暖和点！',
  sprite('', 'bg', { at: [0, -60] }),
  sprite('tree', 'tree', { at: [-165, 75] }),
  sprite('wind', 'wind', { at: [170, 190] }),
  sprite('role', 'role_1', { at: [35, -185] }),
  node('poss', {}, place(78, -195), place(150, -195), place(112, -155), place(190, -160), place(74, -150)),
  node(
    'leafs',
    {},
    leaf(-226, -264, 0),
    leaf(-205, -350, 40),
    leaf(-85, -342, -20),
    leaf(215, -25, 15),
    leaf(205, -345, 70),
  ),
);

export const texts: LevelTexts = {
  win: '秋天牌被子，暖烘烘！',
  over: '阿嚏！吓醒一只猫头鹰',
  tips: ['秋天的大树，把“被子”撒在哪儿了？', '把五片大落叶，一片片拖过去给她盖好'],
  share: '秋天的树下太冷，她睡不着！',
};
