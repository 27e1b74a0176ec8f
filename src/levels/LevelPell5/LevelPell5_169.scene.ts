import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '把牌摊开，摆出666！',
  sprite('', 'table', { at: [0, -60] }),
  node(
    'digitals',
    { at: [0, -60] },
    sprite('', 'digital', { at: [-105, 30] }),
    sprite('', 'digital', { at: [0, 0] }),
    sprite('', 'digital', { at: [105, -30] }),
  ),
);

export const texts: LevelTexts = {
  win: '9翻个跟头，六六大顺！',
  over: '离六六大顺，还差一口气',
  tips: ['9倒立起来像什么？', '按住每张牌往下拖，让9变成6，再把牌拖开'],
  share: '手里全是9，怎么摆出666？',
};
