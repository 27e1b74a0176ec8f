import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '他想吃野蘑菇，怎么证明有毒？',
  sprite('forest', 'forest', { at: [0, -60] }),
  sprite('boy', 'boy', { at: [-194, -140], scale: 1.1 }),
  sprite('mouse', 'mouse1', { at: [196, -266], scale: 0.96 }),
  sprite('mushroom', 'mushroom', { at: [-34, -198], scale: 0.92 }),
);

export const texts: LevelTexts = {
  win: '小白鼠吃一口，成了小花鼠！',
  over: '他心里早就下锅炒上了',
  tips: ['谁已经系好餐巾，等着试吃？', '把蘑菇拖给小白鼠尝一口'],
  share: '野蘑菇可不能乱吃，怎么劝住他？',
};
