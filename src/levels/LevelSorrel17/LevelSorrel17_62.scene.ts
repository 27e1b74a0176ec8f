import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { course, stopwatch } from './course.ts';

export default levelScene(
  '水管冲过来了，坚持8秒！',
  sprite('sky', 'sky', { at: [0, -60] }),
  sprite('water', 'water', { at: [0, -325] }),
  course(
    sprite('pipe', 'pipe', { at: [290, 20] }),
    sprite('pipe', 'pipe', { at: [380, 20] }),
    sprite('tube', 'tube_danger', { at: [290, 114], in: 'tubeArr' }),
    sprite('tube', 'tube_danger', { at: [290, -174], in: 'tubeArr' }),
    sprite('tube', 'tube_danger', { at: [380, -30], in: 'tubeArr' }),
  ),
  sprite('bed', 'bed', { at: [-200, -215] }),
  sprite('bird', 'bird2', { at: [-200, -30], size: [84, 70] }),
  sprite('fish', 'fish', { at: [-196, -186] }),
  sprite('quilt', 'quilt', { at: [-200, -239] }),
  stopwatch,
);

export const texts: LevelTexts = {
  win: '鱼儿回水里，小鸟进被窝！',
  over: '咚！有条鱼在偷着乐',
  tips: ['湖面结冰了，鱼只好睡床。哪里还有水？', '先把鱼拖进右边的水管，再点一下，让小鸟落到床上'],
  share: '一条鱼占了小鸟的床，怎么办？',
};
