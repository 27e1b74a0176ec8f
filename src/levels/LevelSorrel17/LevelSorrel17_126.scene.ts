import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '她被魔法冻住了，快帮她解冻',
  sprite('', 'palace', { at: [0, -60] }),
  sprite('girl', 'girl', { at: [0, -120] }),
  sprite('ice', 'ice', { at: [0, -110] }),
);

export const texts: LevelTexts = {
  win: '冰化了，阿嚏！谢谢你',
  over: '冰块冷冷地说：就这点功夫？',
  tips: ['手冷的时候，你会怎么让它热起来？', '用手指来回擦冰块，把冰擦化'],
  share: '冰里的姑娘，谁能救她？',
};
