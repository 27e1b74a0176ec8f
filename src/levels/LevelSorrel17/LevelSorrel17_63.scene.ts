import { label } from '../../engine/label.ts';
import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '小鸟要坚持8秒，别撞上！',
  sprite('sky', 'sky', { at: [0, -60] }),
  sprite('tube_safe', 'tube_safe', { at: [60, -190], scale: 0.8 }),
  node(
    'course',
    { at: [0, -60], size: [640, 710], clips: true },
    node(
      'mainLayer',
      { at: [0, 60] },
      sprite('tube', 'tube_danger', { at: [380, -30], in: 'tubeArr' }),
      sprite('tube', 'tube_danger', { at: [290, 114], in: 'tubeArr' }),
      sprite('tube', 'tube_danger', { at: [290, -174], in: 'tubeArr' }),
      node('safeTopNode', { at: [290, -92], size: [44, 22] }),
    ),
  ),
  sprite('bird', 'bird2', { at: [-200, -30], size: [84, 70] }),
  sprite('watch', 'watch', { at: [0, 234], size: [100, 108] }),
  label('timeLabel', '0', { at: [0, 227], fontSize: 56, bold: true, color: '#6b4226' }),
);

export const texts: LevelTexts = {
  win: '站得高，歇得好！',
  over: '石柱这么硬，撞不得',
  tips: ['看看远处的小鸟在干什么', '飞到下面那根石柱上方，别再点，让小鸟落在柱顶'],
  share: '石柱拦路，小鸟怎么坚持8秒？',
};
