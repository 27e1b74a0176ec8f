import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { digit, equals, gap, minus } from './matches.ts';

export default levelScene(
  '动一根火柴，帮企鹅改对算式',
  sprite('table', 'table', { at: [0, -60] }),
  node('gaps', { at: [0, 80] }, gap('checkNode1', 0, 'lowerLeft'), gap('checkNode2', 0, 'upperRight')),
  node(
    'mainLayer',
    { at: [0, 80] },
    ...digit(8, -212, { upperRight: 'rightMatch1', lowerLeft: 'rightMatch2' }),
    minus(-106),
    ...digit(5, 0),
    ...equals(106),
    ...digit(0, 212),
  ),
);

export const texts: LevelTexts = {
  win: '两边一样多，减完就是零！',
  over: '企鹅敲敲冰面：这账对不上',
  tips: ['减完是零，两个数该是什么关系？', '把8右上角的火柴拖到5的左下角，6-6=0'],
  share: '8-5=0？企鹅等你来改',
};
