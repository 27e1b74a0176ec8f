import { mask } from '../../engine/mask.ts';
import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '只剩影子了，帮它找到女孩！',
  node(
    'mainLayer',
    {},
    sprite('snow', 'snow', { at: [-180, -60] }),
    mask('mask_1', { picture: 'girl_3', at: [-41, -130] }, sprite('girl_1', 'girl_1', { at: [236, -125] })),
    mask('mask_2', { picture: 'girl_3', at: [-461, -160] }, sprite('girl_2', 'girl_2', { at: [656, -95] })),
  ),
  sprite('girl_3', 'girl_3', { at: [195, -255], opacity: 190 }),
);

export const texts: LevelTexts = {
  win: '影子找对地方，她现身啦！',
  over: '影子挥着手：我的主人呢？',
  tips: ['雪地上的脚印，走到哪儿停下了？', '把影子拖到那串脚印停下的地方，让脚踩在脚印上'],
  share: '雪地里只有脚印和影子，人呢？',
};
