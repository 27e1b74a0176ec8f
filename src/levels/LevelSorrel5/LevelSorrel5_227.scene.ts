import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { customTextManager, nameTag } from '../../level/panels/CustomTextManager.ts';

export default levelScene(
  '情人节，小灯泡也想凑热闹',
  sprite('bg', 'bg', { at: [0, -60] }),
  sprite('couple', 'couple', { at: [-79, -50] }, nameTag('A', [-85, 168]), nameTag('B', [85, 196])),
  node('coupleCheckNode', { at: [-79, -70], size: [370, 130] }),
  node('chairCheckNode', { at: [214, -46], size: [100, 170] }),
  sprite('boy', 'boy1', { at: [185, -298] }, nameTag('C', [0, 104])),
  customTextManager(),
);

export const texts: LevelTexts = {
  win: '有了小灯泡，亮亮堂堂！',
  over: '小灯泡叹口气，亮度减半',
  tips: ['小凳子太冷清，哪儿最热闹？', '把小男孩拖到沙发上，坐在他俩中间'],
  share: '情人节，小灯泡该坐哪儿？',
};
