import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '他想吃野蘑菇，怎么证明有毒？',
  sprite('forest', 'forest', { at: [0, -60] }),
  sprite('boy', 'boy', { at: [-178, -140], scale: 1.1 }),
  sprite('mouse', 'mouse1', { at: [184, -260], scale: 1.05 }),
  sprite('mushroom', 'mushroom', { at: [-22, -190] }),
);

export const texts: LevelTexts = {
  win: '小白鼠吃一口，成了小花鼠！',
  over: '这一口下去可不得了',
  tips: ['有位专业试吃员已经系好餐巾了', '把蘑菇拖给小白鼠尝一口'],
  share: '野蘑菇能不能吃？先问问它',
};
