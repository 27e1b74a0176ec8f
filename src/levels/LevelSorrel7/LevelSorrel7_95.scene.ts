import { sprite } from '../../engine/sprite.ts';
import { caption, inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '第一名有了，请颁奖的人出来！',
  sprite('stage', 'stage', { at: [0, -60] }),
  sprite('ghost', 'ghost', { at: [-215, 175] }),
  sprite('girl', 'girl', { at: [-165, -85] }),
  sprite('coffin', 'coffin', { at: [135, -50] }),
  sprite('boy', 'asleep', { at: [135, -75] }),
  inFrame(sprite('door2', 'door2', { at: [135, -75], active: false }), sprite('door', 'door', { at: [135, -75] })),
  sprite('trophy2', 'trophy2', { at: [-235, -350] }),
  sprite('trophy1', 'trophy1', { at: [-140, -350] }),
  sprite('trophy3', 'trophy3', { at: [-45, -350] }),
  sprite('bubble', 'bubble', { at: [-45, 150], active: false }, caption('没人颁奖！', { at: [0, 12], fontSize: 34 })),
);

export const texts: LevelTexts = {
  win: '颁奖的吸血鬼白天要睡觉！',
  over: '第一名站得腿都酸了',
  tips: ['呼噜声是从哪儿传出来的？', '把大箱子的门往右拖到头'],
  share: '颁奖典礼开始了，颁奖的人却不见了！',
};
