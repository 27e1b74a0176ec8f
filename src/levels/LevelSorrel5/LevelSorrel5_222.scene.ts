import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { customTextManager, nameTag } from '../../level/panels/CustomTextManager.ts';

export default levelScene(
  '相亲坐得这么远，怎么凑近？',
  sprite('restaurant', 'restaurant', { at: [0, -60] }),
  sprite('man', 'man1', { at: [-175, -95] }, nameTag('A', [0, 246], 124)),
  sprite('girl', 'girl1', { at: [175, -95] }, nameTag('B', [0, 246], 124)),
  sprite('table', 'table', { at: [0, -275] }),
  customTextManager({ people: 2 }),
);

export const texts: LevelTexts = {
  win: '你挪一点，我也挪一点！',
  over: '两碗面倒先眉来眼去了',
  tips: ['只有一个人往前挪，够得着吗？', '两根手指各拉一个，一起往中间拖'],
  share: '一个脸红，一个低头，谁先凑过去？',
};
