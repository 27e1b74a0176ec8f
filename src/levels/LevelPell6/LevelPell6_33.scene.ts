import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '用天平把炸弹送上天！',
  sprite('', 'circus', { at: [0, -60] }),
  sprite('scales_1', 'scales_1', { at: [0, -110] }),
  sprite(
    'scales_2',
    'scales_2',
    { at: [0, -20], rotation: 5 },
    node('left', { at: [-180, 34], size: [170, 60] }),
    node('right', { at: [180, 34], size: [170, 60] }),
    sprite('', 'pans'),
  ),
  node(
    'animal',
    {},
    sprite('', 'animal_1', { at: [-190, -386], anchor: [0.5, 0.1], scale: 1.15 }),
    sprite('', 'animal_2', { at: [0, -386], anchor: [0.5, 0.1], scale: 1.15 }),
    sprite('', 'animal_3', { at: [190, -386], anchor: [0.5, 0.1], scale: 1.15 }),
    sprite('', 'animal_4', { anchor: [0.5, 0.1], scale: 1.15 }),
  ),
);

export const texts: LevelTexts = {
  win: '大象一坐，炸弹飞上天！',
  over: '炸弹的太空梦，先放一放',
  tips: ['天平像跷跷板，谁坐上去能把炸弹弹起来？', '把大象拖到左边的盘子里'],
  share: '天平除了称东西，还能当什么用？',
};
