import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [word('', '把'), word('title1', '所有东西'), word('', '都放进冰箱')],
  sprite('', 'kitchen', { at: [0, -60] }),
  sprite('refrigerator', 'refrigerator', { at: [92, -125] }, node('node', { at: [-80, 10], size: [180, 330] })),
  sprite('watermelon', 'watermelon', { at: [150, -332] }),
  sprite('bomb', 'bomb', { at: [-204, -272] }),
  sprite('shoes', 'shoes', { at: [-70, -350] }),
  sprite('axe', 'axe', { at: [-208, 8] }),
);

export const texts: LevelTexts = {
  win: '“所有东西”，一次装完！',
  over: '冰箱张着嘴：还有呢，还有呢',
  tips: ['要放进去的，题目里叫什么？', '把题目里的“所有东西”四个字拖进冰箱'],
  share: '斧子炸弹大西瓜，怎么全塞进冰箱？',
};
