import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '小鬼闯进城堡，快保护小公主',
  node(
    'mainLayer',
    {},
    sprite('castle', 'castle', { at: [20, -60] }),
    sprite('explosion', 'explosion', { at: [-90, -140], opacity: 0 }),
    sprite('ghost', 'ghost', { at: [-90, -170] }),
    sprite('girl', 'girl1', { at: [195, -180] }),
    sprite('bomb', 'bomb', { at: [400, -260] }),
  ),
);

export const texts: LevelTexts = {
  win: '彩纸一炸，小鬼溜了！',
  over: '小鬼飘过来：公主，签个名吧',
  tips: ['地上的绳子，一直通到哪儿？', '把画面往左拖，再把彩纸炸弹拖给小鬼'],
  share: '小鬼闯进城堡，拿什么赶走它？',
};
