import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '帮小猴取出它的平衡杆',
  sprite('valley', 'valley', { at: [0, -60] }),
  sprite('mountainBG', 'mountain3_1', { at: [20, -262] }),
  sprite('rod', 'rod', { at: [70, -110], rotation: 24, leastGrip: 80 }),
  sprite('mountain', 'mountain1', { at: [20, -190] }),
  node('stoneCheckNode', { at: [30, -150], size: [300, 280] }),
  sprite('boy', 'boy', { at: [-186, 184] }),
  sprite('beat', 'beat', { at: [-210, -346] }),
  sprite('fire', 'fire', { at: [0, -326] }),
  sprite('peach', 'peach', { at: [210, -346] }),
);

export const texts: LevelTexts = {
  win: '石头碎了，好戏开场！',
  over: '石头抱住杆子，死活不撒手',
  tips: ['敲出裂缝以后，一停手会怎样？', '快速连点七下石头，中间别停'],
  share: '小猴的平衡杆卡住了，快来帮忙！',
};
