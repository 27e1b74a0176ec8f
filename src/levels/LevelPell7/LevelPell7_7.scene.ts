import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

/** The heights of the barbell are told for somebody smaller. */
const LARGE = 1.65;

export default levelScene(
  '奶奶要破纪录，帮她举起来！',
  sprite('stadium', 'stadium', { at: [0, -60] }),
  node(
    'platform',
    { at: [0, -324], size: [350, 330], anchor: [0.5, 0.15], scale: LARGE },
    sprite('champion', 'champion', { at: [0, 103], scale: 1 / LARGE }),
    sprite('barbell', 'barbell', { at: [0, 50], scale: 1 / LARGE }),
  ),
);

export const texts: LevelTexts = {
  win: '两根手指一举，新纪录诞生！',
  over: '这杠铃，沉得像头小象',
  tips: ['这么重的杠铃，一根手指够吗？', '两根手指同时按住杠铃，往上拖过头顶'],
  share: '八十岁奶奶挑战举重，就差你一把力！',
};
