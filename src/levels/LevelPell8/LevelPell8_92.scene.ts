import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { numberPad } from '../../level/pads/NumberPad.ts';

export default levelScene(
  '看仔细，最后一行等于几？',
  sprite('parlour', 'parlour', { at: [0, -60] }),
  sprite('equation', 'equation', { at: [0, 56] }),
  numberPad('textNum', { at: [0, -300] }),
);

export const texts: LevelTexts = {
  win: '先乘后加，正好是16！',
  over: '算着算着，口水先流下来了',
  tips: ['每幅图里，有几个球、几根棍？', '两个球是4，汽水是3，一根冰棍是4：4+3×4，输入16'],
  share: '冰淇淋算术题，十个人九个算错！',
};
