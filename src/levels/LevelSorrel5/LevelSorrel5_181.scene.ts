import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '少了一只羊，快送它回羊圈',
  sprite('field', 'field', { at: [0, -60] }),
  sprite('fence1', 'fence1', { at: [150, -235] }),
  node('fenceNode', { at: [100, -262], size: [120, 90] }),
  sprite('fence2', 'fence2', { at: [150, -335] }),
  sprite('couple', 'couple', { at: [-155, -285] }),
  sprite('sleep', 'sleep', { at: [-65, 35] }),
  sprite('grass', 'grass', { at: [-162, 8] }),
);

export const texts: LevelTexts = {
  win: '棉花堆里还藏着一团羊毛！',
  over: '羊圈里咩咩催：怎么还不来？',
  tips: ['哪团“棉花”长着耳朵？', '把棉花地里睡觉的小羊拖进羊圈'],
  share: '小羊躲猫猫，你能找到它吗？',
};
