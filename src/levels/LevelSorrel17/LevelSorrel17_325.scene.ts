import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '让乌龟跑赢两只鸭子！',
  sprite('stadium', 'stadium', { at: [0, -60] }),
  sprite('runway', 'runway', { at: [0, -145] }),
  sprite('duck1', 'duck', { at: [-264, -24] }),
  sprite('duck2', 'duck', { at: [-264, -134] }),
  sprite('tortoise', 'tortoise1', { at: [-248, -248], leastGrip: 230 }),
  sprite('bt', 'bt', { at: [-190, -360] }),
);

export const texts: LevelTexts = {
  win: '乌龟第一！推一把也算数！',
  over: '乌龟不慌不忙，看台急坏了',
  tips: ['比赛开始以后，你就只在旁边看着？', '点“开始”，马上把乌龟拖到终点'],
  share: '乌龟和鸭子赛跑，谁会赢？',
};
