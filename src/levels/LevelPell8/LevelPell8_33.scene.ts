import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '帮宝宝把四块积木放回去',
  sprite('nursery', 'nursery', { at: [0, -60] }),
  sprite('graph_1_1', 'graph_1_1', { at: [-205, 196] }),
  sprite('graph_2_1', 'graph_2_1', { at: [-75, 196] }),
  sprite('graph_3_1', 'graph_3_1', { at: [-140, 50] }),
  sprite('graph_4_1', 'graph_4_1', { at: [122, 158] }),
  node('collider', { at: [134, 100], size: [290, 330] }),
  sprite('graph_4_2', 'graph_4_2', { at: [138, 66], rotation: 9 }),
  sprite('graph_3_2', 'graph_3_2', { at: [-215, -235] }),
  sprite('graph_1_2', 'graph_1_2', { at: [205, -290] }),
  sprite('graph_2_2', 'graph_2_2', { at: [-170, -347] }),
);

export const texts: LevelTexts = {
  win: '捏一捏，刚刚好！',
  over: '积木没全回家，宝宝扁着嘴',
  tips: ['积木比洞还大，怎么让它变小？', '两根手指把鲸鱼缩小，再把四块积木都拖进洞里'],
  share: '有一块积木太大了，怎么放回去？',
};
