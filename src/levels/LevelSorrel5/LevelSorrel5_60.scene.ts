import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '浴室少了灯泡，她还没刷完牙！',
  sprite('bathroom', 'bathroom', { at: [0, -60] }),
  sprite('girl', 'girl', { at: [-165, -140] }),
  sprite('light', 'light', { at: [0, -57] }),
  sprite('curtain', 'curtain', { at: [175, 10] }),
  sprite('role', 'role', { at: [175, -30] }),
  sprite('wire', 'wire', { at: [-20, 215] }),
  sprite('prop2', 'prop2', { at: [-80, -340] }),
  sprite('prop1', 'prop1', { at: [50, -335] }),
  sprite('prop3', 'prop3', { at: [190, -340] }),
);

export const texts: LevelTexts = {
  win: '梨子灯泡，亮得刚刚好！',
  over: '黑咕隆咚，牙膏挤到了鼻子上',
  tips: ['哪样水果长得像灯泡？', '把梨拖到天花板吊下来的灯座上'],
  share: '浴室的灯坏了，拿什么来照亮？',
};
