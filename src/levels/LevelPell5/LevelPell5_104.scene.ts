import { node, row } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

const line = sprite('', 'text_line', { at: [0, 72], anchor: [0, 0.5], active: false, slices: 8 });

export default levelScene(
  [
    word('', '把'),
    word('all', '东西', node('', { size: [90, 130] })),
    word('', '和'),
    word('collider', '品牌', node('', { size: [160, 130] })),
    word('', '用线连起来'),
  ],
  sprite('', 'street', { at: [0, -60] }),
  node('brand', { at: [0, 90] }, ...row(3, 186, (x, index) => sprite('', `text_${index + 4}`, { at: [x, 0] }))),
  node('goods', { at: [0, -290] }, ...row(3, 186, (x, index) => sprite('', `text_${index + 1}`, { at: [x, 0] }, line))),
);

export const texts: LevelTexts = {
  win: '东西都连上“品牌”啦！',
  over: '三家老板探出头：不是我家的',
  tips: ['店名不是品牌，“品牌”写在哪儿？', '从伞、茶壶、吉他上各拖一条线，连到题目里的“品牌”'],
  share: '三样东西三家店，怎么连都不对！',
};
