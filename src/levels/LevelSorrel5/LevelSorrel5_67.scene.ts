import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '小狗的雨衣湿透了，帮它脱掉',
  sprite('hall', 'hall', { at: [0, -60] }),
  inFrame(
    node(
      'dog',
      { at: [20, 45], scale: 1.2 },
      sprite('body', 'body', { at: [0, -120] }),
      sprite('pants', 'coat', { at: [0, -214] }),
      sprite('head', 'head1', { at: [-66, -31] }),
    ),
  ),
);

export const texts: LevelTexts = {
  win: '雨衣一松，嗖地飞出去啦！',
  over: '湿雨衣死皮赖脸，贴着不走',
  tips: ['雨衣粘住了，怎么让它松开？', '用手指在雨衣上来回擦，多擦几下'],
  share: '下雨天遛完狗，雨衣怎么脱？',
};
