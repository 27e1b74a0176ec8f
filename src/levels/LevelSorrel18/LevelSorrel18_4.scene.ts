import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '有人感冒了，五个游泳圈怎么漂？',
  sprite('pool', 'pool', { at: [0, -60] }),
  sprite('circle1', 'circle1', { at: [0, 65] }),
  sprite('circle2', 'circle2', { at: [-121, -21] }),
  sprite('circle3', 'circle3', { at: [-75, -163] }),
  sprite('circle4', 'circle4', { at: [75, -163] }),
  sprite('circle5', 'circle5', { at: [121, -21] }),
);

export const texts: LevelTexts = {
  win: '各漂各的，感冒传不开',
  over: '阿嚏！大家一起憋住了气',
  tips: ['有人打喷嚏，挤在一块儿好吗？', '把游泳圈一个一个拖开，直到谁也不碰着谁'],
  share: '泳池里一声“阿嚏”，大家怎么办？',
};
