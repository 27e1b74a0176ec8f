import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '刚吃完红薯，就遇上大鲨鱼！',
  sprite('sky', 'sky', { at: [0, -60] }),
  sprite(
    'man',
    'man',
    { at: [0, 12] },
    sprite('umbrella', 'umbrella', { at: [66, 112] }),
    sprite('fart', 'fart', { at: [-80, -178] }),
    // His bottom and his belly: to press either is the same idea.
    node('checkNode', { at: [-8, -90], size: [180, 140] }),
  ),
  sprite('shark', 'shark', { at: [0, -250] }),
  sprite('water', 'water', { at: [0, -341] }),
);

export const texts: LevelTexts = {
  win: '噗——！红薯火箭升空！',
  over: '鲨鱼乐了：红薯馅的，没吃过',
  tips: ['红薯吃多了，会怎么样？', '点一下他的屁股，噗的一声飞上天'],
  share: '大鲨鱼张着嘴，他的肚子却咕咕响！',
};
