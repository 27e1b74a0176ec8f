import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '当心，大石头冲过来了！',
  sprite('snowmountain', 'snowmountain', { at: [0, -60] }),
  sprite(
    'man',
    'man1',
    { at: [-100, 230], scale: 0.8, leastGrip: 170 },
    node('boyNode', { at: [0, -10], size: [80, 90] }),
  ),
  // It comes from beyond the picture, and leaves it again.
  node(
    'slope',
    { size: [640, 850], clips: true },
    sprite('snowball', 'snowball', { at: [280, 180] }, node('circleNode', { size: [90, 90] })),
  ),
);

export const texts: LevelTexts = {
  win: '有你拉着，石头擦肩而过！',
  over: '轰隆！和石头撞了个满怀',
  tips: ['他自己停不下来，谁能拉他一把？', '拉住滑草的人别松手，让石头先过去'],
  share: '滑草滑得正欢，他偏偏刹不住车！',
};
