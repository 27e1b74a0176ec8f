import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

/** A number of the prompt. It is narrow, so some room around it counts as well. */
const number = (name: string, text: string) => word(name, text, node('', { size: [80, 80] }));

const gem = (index: number, x: number, y: number) =>
  sprite(`diamond${index}`, `diamond${index}`, { at: [x, y], in: 'diamond' });

export default levelScene(
  [word('', '把'), number('label', '6'), word('', '颗宝石变成'), number('label1', '8'), word('', '颗')],
  sprite('', 'cave', { at: [0, -60] }),
  sprite('keeper', 'keeper', { at: [0, 120] }),
  gem(1, -185, -130),
  gem(2, -62, -130),
  gem(3, 62, -130),
  gem(4, 185, -130),
  gem(5, -125, -265),
  gem(6, 0, -265),
  sprite('glove', 'glove', { at: [165, -290] }),
);

export const texts: LevelTexts = {
  win: '8颗变6颗，不多也不少！',
  over: '龙瞪着眼：宝石又不会下崽',
  tips: ['宝石变不多，题目里的数字动得了吗？', '把题目里的“8”拖到“6”上，让它俩换个位置'],
  share: '六颗宝石要变八颗，龙都数糊涂了！',
};
