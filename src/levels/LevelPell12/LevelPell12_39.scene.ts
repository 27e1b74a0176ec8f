import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { customTextManager, nameTag } from '../../level/panels/CustomTextManager.ts';

export default levelScene(
  '懒得起身，怎么拦住小狗？',
  sprite('bg', 'bg', { at: [0, -60] }),
  sprite('chair', 'chair', { at: [179, -270] }),
  sprite('boy_2_foot', 'boy_2_foot', { at: [-48, -304], active: false }),
  sprite('boy_1', 'boy_1', { at: [175, -232] }, nameTag('A', [10, 165])),
  sprite('girl', 'girl', { at: [-60, -290] }, nameTag('B', [-20, 110])),
  node('colliderNode', { at: [120, -330], size: [140, 140] }),
  sprite('text', 'text', { at: [130, 60] }),
  customTextManager({ people: 2 }),
);

export const texts: LevelTexts = {
  win: '长腿一伸，小狗出不去啦',
  over: '小狗回头看看他：那我走啦？',
  tips: ['他坐着不动，身上哪儿够得着门口？', '按住他的脚，往上一划'],
  share: '人在椅子上，狗在门口，怎么拦？',
};
