import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { numberPad } from '../../level/pads/NumberPad.ts';

export default levelScene(
  '蝙蝠小学的算术题，你会吗？',
  sprite('equation', 'equation', { at: [0, -60] }),
  numberPad('textNum', { at: [0, -300] }),
);

export const texts: LevelTexts = {
  win: '倒过来看，6×1=6',
  over: '小蝙蝠们齐声喊：重算！',
  tips: ['小蝙蝠们是怎么看黑板的？', '把手机倒过来，黑板上写着6×1，输入6'],
  share: '蝙蝠老师出的题，大人也会算错！',
};
