import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '小心！宝瓶千万不能碎',
  sprite('', 'castle', { at: [0, -60] }),
  inFrame(sprite('king', 'king', { at: [-136, -165] })),
  sprite('line', 'line', { at: [110, 224] }),
  // The column comes out of the floor.
  node(
    '',
    { size: [580, 732], clips: true },
    sprite('desk', 'desk', { at: [110, -184] }, sprite('', 'shaft', { at: [0, -245] })),
  ),
  sprite(
    'bottle',
    'bottle_1',
    { at: [110, 50] },
    node('foot', { at: [0, -98], size: [70, 14] }),
    node('near', { at: [0, -125], size: [70, 36] }),
  ),
);

export const texts: LevelTexts = {
  win: '稳稳接住，国王松了口气',
  over: '哗啦！国王的心也碎了',
  tips: ['宝瓶下面有什么能接住它？', '按住石柱一直往上拖，顶住瓶底再松手'],
  share: '绳子快断了，宝瓶还吊在半空！',
};
