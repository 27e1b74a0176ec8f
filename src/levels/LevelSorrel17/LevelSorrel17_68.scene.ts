import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '鲨鱼来了，快救救青蛙！',
  sprite('', 'bay', { at: [0, -60] }),
  node(
    'field',
    { at: [0, -57], size: [580, 704], clips: true },
    sprite('frog', 'frog', { at: [140, -60] }),
    sprite('shark', 'shark', { at: [-130, -45] }),
    sprite('water', 'water', { at: [0, -300] }),
  ),
);

export const texts: LevelTexts = {
  win: '没有水，鲨鱼也没辙！',
  over: '鲨鱼还在水里游着呢',
  tips: ['鲨鱼离不开什么？', '把海水一直往下拖'],
  share: '鲨鱼张着大嘴，青蛙怎么办？',
};
