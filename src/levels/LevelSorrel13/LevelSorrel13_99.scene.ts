import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '王子又赖床了，叫醒他',
  sprite('', 'castle', { at: [0, -60] }),
  sprite('boy', 'boy2', { at: [30, 108] }),
  node('checkNode', { at: [35, 140], size: [370, 170] }),
  sprite('sleep', 'sleep', { at: [-120, 226] }),
  sprite('effects', 'effects', { at: [40, 196], active: false }),
  sprite('clock', 'clock', { at: [-226, -340] }),
);

export const texts: LevelTexts = {
  win: '丁零零！这下赖不了床啦！',
  over: '王子把枕头翻了个面，接着睡',
  tips: ['闹钟一直在响，他为什么听不见？', '把闹钟拖给高高躺着的王子'],
  share: '王子睡在十层床垫上，怎么叫醒他？',
};
