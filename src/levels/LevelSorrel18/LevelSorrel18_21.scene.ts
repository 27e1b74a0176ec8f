import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { numberPad } from '../../level/pads/NumberPad.ts';

export default levelScene(
  '两人吃50元的榴莲，\n小明请客，付多少？',
  sprite('feast', 'feast', { at: [0, -60] }),
  numberPad('pad', { at: [0, -305], start: 30, cleared: 30 }),
);

export const texts: LevelTexts = {
  win: '请客嘛，50元小明全付！',
  over: '榴莲竖起了刺，不认这个数',
  tips: ['有人请客的时候，账单还对半分吗？', '输入50，再点“确定”'],
  share: '一个榴莲两个人吃，小明得掏多少钱？',
};
