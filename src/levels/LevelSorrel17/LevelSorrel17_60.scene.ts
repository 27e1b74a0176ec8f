import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { course, stopwatch } from './course.ts';

export default levelScene(
  '荆棘墙过不去，撑满8秒！',
  sprite('sky', 'sky', { at: [0, -60] }),
  course(
    sprite('vine', 'vine', { at: [380, 20] }),
    sprite('tendril', 'tendril', { at: [290, 240] }),
    sprite('root', 'root', { at: [290, -315] }),
    sprite('tube', 'tube_danger', { at: [290, 114], in: 'tubeArr' }),
    sprite('tube', 'tube_danger', { at: [290, -174], scale: [1, -1], in: 'tubeArr' }),
    sprite('tube', 'tube_danger', { at: [380, -30], in: 'tubeArr' }),
    sprite('tube_safe', 'tube_safe', { at: [110, 114] }, sprite('topNode', 'ball', { at: [0, -95] })),
  ),
  sprite('bird', 'bird2', { at: [-200, -30], size: [84, 70] }),
  stopwatch,
);

export const texts: LevelTexts = {
  win: '一直吃，荆棘也只好干等着！',
  over: '哎哟！屁股上扎了根刺',
  tips: ['飞累了，不如先吃点东西？', '连点屏幕往上飞，一直贴在鸟食旁边'],
  share: '浑身是刺的墙，小鸟往哪儿飞？',
};
