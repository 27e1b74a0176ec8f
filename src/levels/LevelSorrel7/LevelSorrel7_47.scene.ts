import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '碗堆成了山，她不想洗了！',
  sprite('kitchen', 'kitchen', { at: [0, -60] }),
  sprite('boy', 'boy', { at: [-110, -170] }, sprite('face', 'face', { active: false })),
  sprite('girl', 'girl', { at: [140, -170] }),
  sprite('skirt', 'apron', { at: [140, -208] }),
  sprite('shit', 'mud', { at: [15, -210], active: false }),
  sprite('desk', 'desk', { at: [0, -310] }),
);

export const texts: LevelTexts = {
  win: '围裙一摘，轮到他洗碗啦！',
  over: '盘子们排好了队，等着搓澡',
  tips: ['墙上的家规是怎么说的？', '把她系着的围裙拖开'],
  share: '碗堆成了山，怎么才能不洗？',
};
