import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '寿星要吃蛋糕，给他找一块！',
  sprite('garden', 'garden', { at: [0, -60] }),
  node('kennel', { at: [-165, -90], size: [180, 170] }),
  sprite('girl1', 'girl1', { at: [0, -72] }, sprite('girl2', 'girl2', { active: false })),
  sprite('man', 'man', { at: [190, -125] }, node('mouth', { at: [0, 70] })),
  sprite('dog', 'dog', { at: [-180, -215] }, sprite('wish', 'wish', { at: [-10, 314] })),
  sprite('icecream', 'icecream', { at: [30, -328] }),
);

export const texts: LevelTexts = {
  win: '小狗做买卖，说话算话！',
  over: '寿星的肚子唱起了生日歌',
  tips: ['小狗的牌子上写着什么？它想要什么？', '把冰淇淋拖给小狗，再把它换来的蛋糕拖给寿星'],
  share: '只有冰淇淋，怎么变出蛋糕？',
};
