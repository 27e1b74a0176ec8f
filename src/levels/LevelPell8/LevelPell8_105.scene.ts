import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '鼻孔里卡了根草，拔出来！',
  sprite('', 'forest', { at: [0, -60] }),
  node(
    'head',
    { at: [0, -20] },
    sprite('face', 'face'),
    sprite('nose', 'nose', { at: [0, -35] }),
    sprite('nose_hair', 'nose_hair', { at: [52, -185] }, node('blade', { at: [0, -30], size: [110, 200] })),
  ),
);

export const texts: LevelTexts = {
  win: '阿嚏！这下舒服多了',
  over: '眼泪出来了，草还没出来',
  tips: ['鼻子老跟着草跑，怎么留住它？', '一根手指按住鼻子，另一根按住草快速往下一划'],
  share: '小熊鼻子痒痒的，可就是打不出喷嚏！',
};
