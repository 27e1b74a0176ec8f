import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { digit, equals, minus } from './matches.ts';

export default levelScene(
  '让这个等式成立',
  sprite('table', 'table', { at: [0, -60] }),
  node(
    'mainLayer',
    { at: [0, -40], size: [640, 500], scale: 0.94 },
    ...digit(5, -212),
    ...equals(-98),
    ...digit(1, -44),
    minus(98),
    ...digit(9, 212),
  ),
);

export const texts: LevelTexts = {
  win: '倒过来，6-1=5，没毛病！',
  over: '等号夹在中间，左右为难',
  tips: ['要是坐在桌子对面，看到的是什么？', '把手机倒过来'],
  share: '5=1-9？一根火柴都不许动！',
};
