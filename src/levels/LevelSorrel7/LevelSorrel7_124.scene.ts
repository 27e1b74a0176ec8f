import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '魔法不灵了，小鸟飞不起来',
  sprite('tower', 'tower', { at: [0, -60] }),
  sprite('figure', 'figure', { at: [135, -115] }),
  sprite('figureFace', 'figureFace', { at: [135, -40], active: false }),
  sprite('magic', 'magic', { at: [-60, 30], active: false }),
  sprite('bird', 'bird1', { at: [-185, -160] }),
  sprite(
    'flashlight1',
    'flashlight1',
    { at: [-215, -312] },
    sprite('flashlight2', 'flashlight2', { at: [150, 0], active: false }),
  ),
  sprite('birdHead', 'birdHead', { at: [-72, -340] }),
);

export const texts: LevelTexts = {
  win: '戴上面具，魔法就灵啦！',
  over: '小鸟扑腾累了，打算走着去',
  tips: ['墙上画里的魔法师，和现在有什么不一样？', '把地上的小鸟面具拖到魔法师脸上'],
  share: '魔法师念了半天咒，小鸟就是飞不起来！',
};
