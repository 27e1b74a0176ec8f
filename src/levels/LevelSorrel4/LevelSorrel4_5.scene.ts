import { label } from '../../engine/label.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '站着别动，怎么马上轻五斤？',
  sprite('gym', 'gym', { at: [0, -60] }),
  sprite('yogamat', 'yogamat', { at: [-200, -345] }),
  sprite('girl', 'girl', { at: [0, -140] }),
  sprite('shirt', 'shirt', { at: [0, -163] }),
  sprite('ball', 'ball', { at: [-200, -180] }),
  sprite('dumbbell', 'dumbbell', { at: [205, -320] }),
  label('Text', '轻了5斤！', { bold: true, at: [158, 40], opacity: 0, color: '#d9463f', fontSize: 44 }),
);

export const texts: LevelTexts = {
  win: '脱下厚大衣，轻了五斤！',
  over: '秤也很为难：一两没少',
  tips: ['屋里这么暖和，她还穿着什么？', '把她的厚大衣拖到一边去'],
  share: '不跑不跳，秤上的数字也能变小？',
};
