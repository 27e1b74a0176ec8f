import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '到站了，怎么叫醒大熊猫？',
  sprite('', 'train', { at: [0, -60] }),
  sprite('panda', 'panda_1', { at: [0, -130] }),
  node(
    'collider',
    { at: [-20, 140], size: [440, 300] },
    sprite('sleep_1', 'sleep', { at: [-150, -95], size: [92, 92] }),
    sprite('sleep_2', 'sleep', { at: [-40, -20], size: [124, 124] }),
    sprite('sleep_3', 'sleep', { at: [110, 60], size: [164, 164] }),
  ),
);

export const texts: LevelTexts = {
  win: '呼噜擦没了，它一下就醒了！',
  over: '列车员喊了八遍终点站',
  tips: ['它头上飘着一串什么？', '在它头上的“ZZZ”上来回擦，直到擦没'],
  share: '全车人都下了，它还在打呼噜！',
};
