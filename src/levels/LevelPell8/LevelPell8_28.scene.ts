import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { numberPad } from '../../level/pads/NumberPad.ts';

export default levelScene(
  '切开之前，饼干是数字几？',
  sprite('equation', 'equation', { at: [0, -60] }),
  numberPad('textNum', { at: [0, -300] }),
);

export const texts: LevelTexts = {
  win: '两个圈叠起来，就是8！',
  over: '饼干笑得直掉渣',
  tips: ['把碎饼干拼回去，会是什么样？', '横切得两个圈，竖切得两个3，输入8'],
  share: '横着切是两个圈，竖着切有个3，这是几？',
};
