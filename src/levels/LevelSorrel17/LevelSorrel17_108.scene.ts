import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { typedAnswer } from '../../level/pads/TypedAnswer.ts';

export default levelScene(
  '数字机器会吐出几？',
  sprite('icon', 'icon', { at: [0, -60] }),
  typedAnswer('answer', { at: [0, -354], maxLength: 6 }),
);

export const texts: LevelTexts = {
  win: '先减后加，机器满意了！',
  over: '嘀嘀！机器打了个数字嗝',
  tips: ['6和2，怎么变出4和8？', '7-3=4，7+3=10，连起来输入410'],
  share: '这台数字机器，你摸得清脾气吗？',
};
