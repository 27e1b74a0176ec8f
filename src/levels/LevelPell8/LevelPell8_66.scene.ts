import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '客人都饿了，每位都要吃上饭',
  sprite('', 'restaurant', { at: [0, -60] }),
  sprite('cat', 'cat', { at: [-8, -40] }, node('belly', { at: [-10, 15], size: [110, 80] })),
  sprite('mouse', 'mouse', { at: [-185, -150] }, node('belly', { at: [0, -10], size: [90, 90] })),
  sprite('ball', 'ball', { at: [180, -160] }, node('belly', { at: [-10, -20], size: [110, 70] })),
  sprite('leaf', 'leaf', { at: [0, -255] }, node('middle', { size: [70, 50] })),
  sprite('puff', 'puff', { active: false }),
);

export const texts: LevelTexts = {
  win: '一个接一个，全吃上啦！',
  over: '还有客人饿着肚子，直敲碗',
  tips: ['猫先吃饱了，老鼠还吃得上饭吗？', '把叶子拖给蚱蜢，蚱蜢拖给老鼠，老鼠再拖给猫'],
  share: '三位客人一片叶子，怎么让大家都吃上？',
};
