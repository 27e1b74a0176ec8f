import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { course, stopwatch } from './course.ts';

export default levelScene(
  '闹钟大军来了，坚持8秒！',
  sprite('sky', 'sky', { at: [0, -60] }),
  course(
    sprite('string1', 'string', { at: [290, 20] }),
    sprite('string2', 'string', { at: [380, 20] }),
    sprite('tube', 'tube_danger', { at: [290, 114], in: 'tubeArr' }),
    sprite('tube', 'tube_danger', { at: [290, -174], in: 'tubeArr' }),
    sprite('tube', 'tube_danger', { at: [380, -30], in: 'tubeArr' }),
  ),
  sprite('bed', 'bed', { at: [-200, -204] }),
  sprite('bird', 'bird2', { at: [-200, -30], size: [84, 70] }),
  sprite('quilt', 'quilt', { at: [-200, -226] }),
  sprite('water', 'water', { at: [-200, -250] }),
  stopwatch,
);

export const texts: LevelTexts = {
  win: '睡着了，闹钟也叫不醒！',
  over: '丁零零！撞上了闹钟大合唱',
  tips: ['天都黑了，小鸟该去哪儿？', '点一下起飞，别再点了，让小鸟落到床上'],
  share: '闹钟大军来袭，你会怎么办？',
};
