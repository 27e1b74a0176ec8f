import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '藤蔓缠住他了，快救人！',
  sprite('bg', 'bg', { at: [0, -60] }),
  inFrame(
    sprite('tree_2', 'vine', { at: [286, 55], anchor: [0, 0.5], scale: [-1, 1] }),
    sprite('role', 'role_1', { at: [0, -116], scale: 1.1 }),
    sprite('tree_1', 'vine', { at: [-286, 45], anchor: [0, 0.5] }),
  ),
  node('collider', { at: [0, 25], size: [520, 250] }),
  sprite('fire', 'fire', { at: [-195, -305] }),
  node('stones', {}, sprite('', 'stone', { at: [-20, -355] }), sprite('', 'stone', { at: [85, -365], scale: 0.8 })),
  sprite('leaf', 'leaf', { at: [215, -308] }, sprite('fire_2', 'fire_2', { at: [0, 80], active: false })),
);

export const texts: LevelTexts = {
  win: '藤蔓吓得直往后缩！',
  over: '藤蔓撒娇：再抱一会儿嘛',
  tips: ['藤蔓最怕什么？用手可拿不了', '把干树叶拖到火堆上点着，再拖到藤蔓跟前吓唬它'],
  share: '被藤蔓缠住了，石头也砸不断！',
};
