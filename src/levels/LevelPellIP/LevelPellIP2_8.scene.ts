import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '围巾越来越短，猫最气哪只鼠？',
  node(
    'mainlayer',
    {},
    sprite('kitchen', 'kitchen', { at: [180, -60] }),
    sprite('sheep_2', 'sheep_2', { at: [-190, 5] }),
    sprite('sheep_3', 'sheep_3', { at: [-170, -330] }),
    sprite('wolf_2', 'wolf_2', { at: [195, 35] }),
    sprite('wolf', 'wolf', { at: [20, -205] }),
    sprite('sheep', 'sheep', { at: [410, -234] }, node('collider', { size: [220, 240] })),
  ),
);

export const texts: LevelTexts = {
  win: '毛线全在它那儿绕成球啦！',
  over: '围巾眼看要变成领结',
  tips: ['围巾的线头，一直拉到哪儿去了？', '把画面往左拖，点抱着毛线球的老鼠'],
  share: '毛线越扯越少，谁在偷偷拉？',
};
