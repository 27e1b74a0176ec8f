import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { customTextManager, nameTag } from '../../level/panels/CustomTextManager.ts';

export default levelScene(
  '他感冒了，别让她坐过去',
  sprite('bg', 'bg', { at: [0, -60] }),
  node('', { at: [-195, 55] }, nameTag('B', [0, 140])),
  node('girlCheckNode', { at: [5, 35], size: [130, 130] }),
  node('boyCheckNode', { at: [100, 15], size: [300, 150] }),
  sprite('girl', 'girl1', { at: [-165, -255] }, nameTag('A', [0, 140])),
  sprite('man', 'man1', { at: [120, -255] }, nameTag('C', [0, 140])),
  customTextManager(),
);

export const texts: LevelTexts = {
  win: '隔开两个座，传染不了啦！',
  over: '她满眼都是他，拦都拦不住',
  tips: ['旁边那位困得直打哈欠，让他躺下？', '按住打哈欠的他转一转，转成横的，再拖到两个空位上'],
  share: '阿嚏！候诊室里，哪个座位才安全？',
};
