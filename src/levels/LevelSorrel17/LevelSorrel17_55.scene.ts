import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '礼物里的闹钟响了，快拆出来！',
  sprite('indoor', 'indoor', { at: [0, -60] }),
  sprite('giftbox1', 'giftbox1', { at: [210, -316] }),
  sprite('giftbox2', 'giftbox2', { at: [52, -290] }),
  sprite('hand', 'hand', { at: [66, 92], leastGrip: 200 }),
);

export const texts: LevelTexts = {
  win: '咔嚓！闹钟找到啦！',
  over: '丁零零！它越响越来劲',
  tips: ['他比的“耶”，像不像一把剪刀？', '拉住他比“耶”的手，拖到大礼物上剪丝带'],
  share: '丁零零！谁把闹钟也包成了礼物？',
};
