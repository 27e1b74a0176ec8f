import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '小蚊子饿坏了，喂它吃一口',
  sprite('evening', 'evening', { at: [0, -60] }),
  sprite('body', 'body', { at: [0, -255] }),
  sprite('mosquito', 'mosquito', { at: [20, 15] }, node('checkNode', { at: [-212, 52], size: [110, 110] })),
);

export const texts: LevelTexts = {
  win: '嗝！尝到你的手指啦',
  over: '叮来一嘴羽绒，不管饱',
  tips: ['羽绒服太厚，嘴都扎弯了，谁的手露在外面？', '你的手指就露在外面！点一下蚊子的嘴尖'],
  share: '谁愿意喂一喂这只小蚊子？',
};
