import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { customTextManager, nameTag } from '../../level/panels/CustomTextManager.ts';

export default levelScene(
  '他一个人过节，怎么暖起来？',
  node(
    'mainLayer',
    {},
    sprite('street', 'street', { at: [-180, -60] }),
    sprite('couple', 'couple1', { at: [158, -148] }, nameTag('B', [-55, 165], 104), nameTag('C', [55, 165], 104)),
    sprite('man', 'man1', { at: [-100, -163] }, nameTag('A', [-30, 160])),
    // The first two are also seen from where the potatoes are.
    sprite('fart1', 'fart1', { at: [-165, 70], in: 'farts', active: false }),
    sprite('fart2', 'fart2', { at: [-90, 155], in: 'farts', active: false }),
    sprite('fart3', 'fart3', { at: [45, 120], in: 'farts', active: false }),
    sprite('potato1', 'potato1', { at: [-565, -120], in: 'potatoes' }),
    sprite('potato2', 'potato2', { at: [-475, -130], in: 'potatoes' }),
    sprite('potato3', 'potato3', { at: [-385, -120], in: 'potatoes' }),
  ),
  customTextManager(),
);

export const texts: LevelTexts = {
  win: '香飘十里，大家一起吃！',
  over: '长椅都替他打了个寒战',
  tips: ['左边飘来了什么香味？', '把画面往右拖，再把三个烤红薯都拖给他'],
  share: '大雪天的长椅上，他一个人直发抖',
};
