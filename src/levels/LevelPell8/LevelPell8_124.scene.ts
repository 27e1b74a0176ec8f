import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '炸弹要炸了，爷爷还在睡！',
  sprite('', 'attic', { at: [0, -60] }),
  sprite('role', 'role_1', { at: [-135, -135] }, node('body', { size: [230, 300] })),
  sprite('chest', 'chest_2', { at: [150, -140] }),
  sprite('bomb', 'bomb', { at: [20, -332] }),
  node('chestParent'),
  sprite('efficacy', 'efficacy', { at: [20, -290], scale: 0.85, active: false }),
);

export const texts: LevelTexts = {
  win: '关进箱子，只听见噗的一声',
  over: '轰！爷爷熏成了大花脸',
  tips: ['只有一次机会。什么东西又厚又能关严？', '把炸弹拖进打开的大箱子里'],
  share: '炸弹在冒烟，爷爷在打呼，怎么办？',
};
