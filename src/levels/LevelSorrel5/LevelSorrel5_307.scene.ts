import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '哪对小猫更要好？看看就知道',
  sprite('floor', 'floor', { at: [0, -60] }),
  sprite('bed1', 'bed', { at: [-146, 60] }),
  sprite('couple', 'couple', { at: [-146, 42] }),
  sprite('quilt1', 'quilt', { at: [-146, 40] }),
  sprite('bed2', 'bed', { at: [146, 60] }),
  sprite('friends', 'friends', { at: [146, 42] }),
  node('quiltCheckNode2', { at: [146, 115], size: [230, 40] }),
  sprite('quilt2', 'quilt', { at: [146, 40] }),
);

export const texts: LevelTexts = {
  win: '睡觉都要脸贴着脸！',
  over: '小猫的私事，猜是猜不出的',
  tips: ['被子底下，小猫是怎么睡的？', '把右边的被子往下拖，露出小猫，再点它们的床'],
  share: '两床被子盖得严严实实，底下是谁？',
};
