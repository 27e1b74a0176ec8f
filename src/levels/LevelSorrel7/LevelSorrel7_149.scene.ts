import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const goods = (number: number, x: number) => sprite(`goods${number}`, `goods${number}`, { at: [x, -85], in: 'goods' });

export default levelScene(
  '哪一样正好值一块钱？',
  node(
    'mainLayer',
    {},
    sprite('shop', 'shop', { at: [0, -60] }),
    goods(1, -222),
    goods(2, -74),
    goods(3, 74),
    goods(4, 222),
    sprite('boy', 'boy', { at: [-394, -255] }),
    sprite('score', 'score', { at: [372, 45] }),
  ),
);

export const texts: LevelTexts = {
  win: '一百分，正好是一块钱！',
  over: '兜里那一块钱，急得直蹦',
  tips: ['一块钱等于多少分？店里都逛遍了吗？', '把画面往左拖，点一下墙上100分的考卷'],
  share: '兜里只有一块钱，能带走什么？',
};
