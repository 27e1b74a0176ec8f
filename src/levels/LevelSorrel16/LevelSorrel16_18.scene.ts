import { row } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

/** They sit all around the Ferris wheel. */
const child = (index: number) => {
  const angle = (index * 2 * Math.PI) / 5;
  const name = `role${index + 1}`;
  return sprite(name, name, { at: [190 * Math.sin(angle), 26 + 176 * Math.cos(angle)], in: 'roleArr' });
};

export default levelScene(
  [word('', '给每个孩子一块'), word('cakeTitle', '蛋糕')],
  sprite('', 'fair', { at: [0, -60] }),
  ...[0, 1, 2, 3, 4].map(child),
  ...row(4, 136, (x, index) => sprite(`cake${index + 1}`, 'cake', { at: [x, -340], in: 'cakeArr' })),
);

export const texts: LevelTexts = {
  win: '题目里还藏着一块，人人有份！',
  over: '摩天轮上有人喊：我的呢？',
  tips: ['数一数，还差一块。别处还有“蛋糕”吗？', '把题目里的“蛋糕”两个字拖给没吃到的孩子'],
  share: '摩天轮上五个孩子，蛋糕只有四块！',
};
