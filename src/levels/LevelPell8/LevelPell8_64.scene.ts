import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const seat = (name: string, x: number) => node(name, { at: [x, 10], size: [170, 40], anchor: [0.5, 0] });
const standing = { anchor: [0.5, 0] as [number, number] };

export default levelScene(
  '小猫想飞上天，帮它一把！',
  sprite('', 'playground', { at: [0, -60] }),
  node('leftUp', { at: [-150, 320], size: [280, 600] }),
  node('rightUp', { at: [150, 320], size: [280, 600] }),
  sprite('effective_1', 'flying', { at: [0, 165], active: false }),
  sprite('scales_2', 'plank', { at: [0, -140] }, seat('left', -175), seat('right', 175)),
  sprite('scales_1', 'stand', { at: [0, -220] }),
  node(
    'animal',
    {},
    sprite('animal_1', 'mouse', { at: [-225, -392], ...standing }),
    sprite('animal_2', 'rabbit', { at: [-85, -392], ...standing }),
    sprite('animal_3', 'cat', { at: [70, -392], ...standing }),
    sprite('animal_4', 'stone', { at: [218, -392], ...standing }),
  ),
);

export const texts: LevelTexts = {
  win: '嗖！小猫摸到云彩了',
  over: '小猫披风都系好了，就差起飞',
  tips: ['石头轻轻放，小猫只能翘一翘。要是从高处落下呢？', '把小猫拖到跷跷板一头，再把石头拖到另一头的高处松手'],
  share: '小猫想飞上天，只有一个跷跷板！',
};
