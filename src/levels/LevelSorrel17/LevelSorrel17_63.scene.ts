import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { course, stopwatch } from './course.ts';

export default levelScene(
  '小鸟要坚持8秒，别撞上！',
  sprite('sky', 'sky', { at: [0, -60] }),
  sprite('tube_safe', 'tube_safe', { at: [60, -190], scale: 0.8 }),
  course(
    sprite('', 'string', { at: [410, 170] }),
    sprite('', 'short_string', { at: [290, 242] }),
    sprite('tube', 'tube_danger', { at: [410, -30], in: 'tubeArr' }),
    sprite('tube', 'tube_danger', { at: [290, 114], in: 'tubeArr' }),
    sprite('tube', 'tube_danger', { at: [290, -174], in: 'tubeArr' }),
    node('safeTopNode', { at: [290, -92], size: [44, 22] }),
  ),
  sprite('bird', 'bird2', { at: [-200, -30], size: [84, 70] }),
  stopwatch,
);

export const texts: LevelTexts = {
  win: '站得高，歇得好！',
  over: '咚！小鸟的发型撞乱了',
  tips: ['远处的小鸟在干什么？', '飞到下面那根石柱上方，别再点，让小鸟落在柱顶'],
  share: '石柱一根接一根，小鸟飞得好累！',
};
