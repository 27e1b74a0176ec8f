import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { course, stopwatch } from './course.ts';

export default levelScene(
  '别撞上石柱，坚持8秒！',
  sprite('sky', 'sky', { at: [0, -60] }),
  course(
    // They leave room for a thumb that isn't quite in time, since here the bird has to fly between them.
    sprite('tube', 'tube', { at: [230, 126], in: 'tubeArr' }),
    sprite('tube', 'tube', { at: [230, -186], scale: [1, -1], in: 'tubeArr' }),
    sprite('tube', 'tube', { at: [650, 126], in: 'tubeArr' }),
    sprite('tube', 'tube', { at: [650, -186], scale: [1, -1], in: 'tubeArr' }),
    sprite('tube', 'tube', { at: [950, 126], in: 'tubeArr' }),
    sprite('tube', 'tube', { at: [950, -186], scale: [1, -1], in: 'tubeArr' }),
  ),
  sprite('bird', 'bird2', { at: [-200, -30], size: [72, 60] }),
  stopwatch,
);

export const texts: LevelTexts = {
  win: '八秒全勤，飞行小能手！',
  over: '小鸟眼前冒出一圈星星',
  tips: ['点一下屏幕，小鸟会怎样？', '别停也别急：大约每半秒点一下，从石柱中间穿过去'],
  share: '八秒而已，你能飞过去吗？',
};
