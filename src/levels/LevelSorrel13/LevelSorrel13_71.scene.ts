import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '金元宝藏哪儿了？找出来！',
  sprite('', 'kitchen', { at: [0, -60] }),
  sprite('refrigerator', 'refrigerator', { at: [-192, -140] }),
  node('giraffeCheckNode', { at: [144, -35], size: [280, 650] }),
  sprite('giraffe', 'giraffe1', { at: [60, -35] }),
  sprite('dishes', 'dishes', { at: [-84, -362] }),
  node('overDishes', { at: [-84, -340], size: [190, 110] }),
  sprite('apple', 'apple', { at: [-200, 73] }),
);

export const texts: LevelTexts = {
  win: '金元宝当帽子，戴得真稳！',
  over: '金元宝憋着笑，就是不露面',
  tips: ['长颈鹿的脑袋伸到画外去了，它为了什么才会低头？', '把冰箱上的苹果拖到盘子里，长颈鹿就低头了'],
  share: '厨房里有个金元宝，长颈鹿不肯说！',
};
