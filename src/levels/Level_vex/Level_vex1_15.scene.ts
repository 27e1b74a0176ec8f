import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { caption, type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

/** From the largest to the smallest. */
const fish = (['4.682', '3.283', '2.489', '1.526', '0.523'] as const).map((text, index) => {
  const places: [number, number][] = [
    [150, -66],
    [-150, 14],
    [-130, -240],
    [140, 150],
    [-140, 196],
  ];
  return sprite(
    `label${index + 1}`,
    `fish${index + 1}`,
    { at: places[index], in: 'fish' },
    caption(text, { at: [22, 0] }),
  );
});

export default levelScene(
  [word('', '从大到小，点出最大的'), word('five', '5', node('', { size: [80, 80] })), word('', '个数')],
  sprite('sea', 'sea', { at: [0, -60] }),
  ...fish,
  ...[1, 2, 3, 4, 5].map(number =>
    sprite(
      `number${number}`,
      'badge',
      { in: 'numbers', active: false, depth: 2 },
      caption(`${number}`, { color: '#fffdf7' }),
    ),
  ),
);

export const texts: LevelTexts = {
  win: '最大的“5”，就藏在题目里！',
  over: '小鱼们嚷嚷：谁插队了？',
  tips: ['水里的数都不到5，哪儿还有个更大的？', '先点题目里的“5”，再从大到小点四条鱼'],
  share: '小鱼按大小排队，谁是第一名？',
};
