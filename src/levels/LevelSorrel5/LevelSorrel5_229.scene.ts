import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { customTextManager, nameTag } from '../../level/panels/CustomTextManager.ts';

export default levelScene(
  '帮他找个人，共撑一把伞',
  sprite('pond', 'pond', { at: [0, -60] }),
  sprite('girl1', 'girl1', { at: [-215, -130] }, nameTag('B', [0, 165])),
  sprite(
    'girl2',
    'girl2_1',
    { at: [195, -175] },
    nameTag('C', [0, 195], 104),
    node('leaf', { at: [0, 105], size: [190, 150] }),
  ),
  node('umbrellaCheckNode', { at: [85, -175] }),
  sprite('man', 'man1', { at: [-68, -175] }, nameTag('A', [0, 205], 104)),
  customTextManager(),
);

export const texts: LevelTexts = {
  win: '荷叶破了，正好一起走！',
  over: '他那半边伞，空得能停自行车',
  tips: ['雨衣和荷叶，哪个不结实？', '快速连点四下荷叶，等它破了，再把他拖到她身边'],
  share: '大家都有东西挡雨，谁来和他共撑一把伞？',
};
