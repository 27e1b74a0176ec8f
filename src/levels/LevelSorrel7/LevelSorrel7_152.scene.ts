import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '宝宝不爱吃胡萝卜，怎么喂？',
  sprite('kitchen', 'kitchen', { at: [0, -60] }),
  sprite('boy1', 'boy1', { at: [-185, -85] }, sprite('boy2', 'boy2', { active: false })),
  sprite('bubble', 'bubble', { at: [190, 190] }),
  sprite('baby', 'baby1', { at: [105, -30] }, sprite('face', 'face1')),
  sprite('scissor', 'scissor', { at: [-205, -325] }),
  sprite('milk', 'milk1', { at: [-40, -318], scale: 0.9 }),
  sprite('drug', 'carrots', { at: [150, -325] }),
);

export const texts: LevelTexts = {
  win: '胡萝卜藏进牛奶，一口气喝光！',
  over: '宝宝把小嘴闭成了一条缝',
  tips: ['宝宝心里想的是什么？', '把剪刀拖到牛奶盒上剪开，把胡萝卜拖进牛奶，再把牛奶拖给宝宝'],
  share: '宝宝见了胡萝卜就扭头，你有什么办法？',
};
