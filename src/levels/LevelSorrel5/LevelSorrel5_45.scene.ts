import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '锣鼓响了，快请花旦登场！',
  sprite('stage', 'stage', { at: [0, -60] }),
  sprite('girl', 'girl', { at: [0, -62] }),
  inFrame(sprite('curtain', 'curtain', { at: [0, 24] }, sprite('shadow', 'shadow', { at: [0, -50] }))),
  sprite('bat', 'bat', { at: [-190, -345] }),
  sprite('egg', 'egg', { at: [0, -345] }),
  sprite('stick', 'stick', { at: [190, -345] }),
);

export const texts: LevelTexts = {
  win: '大幕卷上去，花旦亮相啦！',
  over: '买了票，就看半截裙子？',
  tips: ['卷起来的帘子，是往哪边收的？', '在大幕上往上一划'],
  share: '台下坐满了人，花旦还没露面！',
};
