import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '飞机坏了，他怎么安全落地？',
  sprite('sky', 'sky', { at: [0, -60] }),
  sprite('man', 'man1', { at: [-42, -26] }),
  sprite('hat', 'hat', { at: [205, -150] }),
  sprite('luggage', 'luggage', { at: [-205, -120] }),
  sprite('umbrella', 'umbrella1', { at: [205, 70], scale: 0.65 }),
);

export const texts: LevelTexts = {
  win: '游戏里才行：雨伞当降落伞！',
  over: '呼呼呼——他还在往下掉呢',
  tips: ['什么东西撑开了能兜住风？', '把雨伞拖给往下掉的人'],
  share: '跳下飞机才发现没带降落伞！',
};
