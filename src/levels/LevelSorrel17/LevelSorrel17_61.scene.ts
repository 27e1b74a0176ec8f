import { label } from '../../engine/label.ts';
import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '闹钟大军来了，坚持8秒！',
  sprite('sky', 'sky', { at: [0, -60] }),
  node(
    'course',
    { at: [0, -60], size: [640, 710], clips: true },
    node(
      'mainLayer',
      { at: [0, 60] },
      sprite('string', 'string', { at: [380, 20] }),
      sprite('tube', 'tube_danger', { at: [290, 114], in: 'tubeArr' }),
      sprite('tube', 'tube_danger', { at: [290, -174], in: 'tubeArr' }),
      sprite('tube', 'tube_danger', { at: [380, -30], in: 'tubeArr' }),
    ),
  ),
  sprite('bed', 'bed', { at: [-200, -204] }),
  sprite('water', 'water', { at: [-200, -250] }),
  sprite('bird', 'bird2', { at: [-200, -30], size: [84, 70] }),
  sprite('watch', 'watch', { at: [0, 234], size: [100, 108] }),
  label('timeLabel', '0', { at: [0, 227], fontSize: 56, bold: true, color: '#6b4226' }),
);

export const texts: LevelTexts = {
  win: '睡着了，闹钟也叫不醒！',
  over: '闹钟排成墙，硬闯可不行',
  tips: ['天都黑了，小鸟飞得好累', '点一下起飞，然后松手，让小鸟落到床上睡觉'],
  share: '闹钟大军来袭，你会怎么办？',
};
