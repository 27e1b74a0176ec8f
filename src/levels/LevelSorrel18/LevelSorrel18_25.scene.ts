import { sprite } from '../../engine/sprite.ts';
import { caption, inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '前面是狼的地盘，\n狐狸怎么回家？',
  sprite('forest', 'forest', { at: [0, -60] }),
  inFrame(
    sprite('house', 'house', { at: [185, 100] }),
    sprite('wolf', 'wolf', { at: [25, 90] }),
    sprite('fox', 'fox', { at: [-140, -25], anchor: [0.83, 0.5] }),
    sprite('chicken', 'chicken', { at: [0, -240] }),
    sprite('boy', 'boy', { at: [200, -225] }),
    sprite('tiger', 'tiger', { at: [-190, -240] }),
  ),
  sprite('bt', 'bt', { at: [0, -365] }, caption('回家', { color: '#fffaf0' })),
);

export const texts: LevelTexts = {
  win: '狐假虎威，狼大气也不敢出',
  over: '小狐狸望着家门，晚饭都凉了',
  tips: ['狼会怕谁？', '把老虎拖给狐狸，再点“回家”'],
  share: '小狐狸要穿过狼的地盘，谁来陪它？',
};
