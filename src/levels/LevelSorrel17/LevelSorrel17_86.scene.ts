import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { digit, equals, gap, plus } from './matches.ts';

export default levelScene(
  '动一根火柴，算对了才能生火',
  sprite('table', 'table', { at: [0, -60] }),
  node(
    'gaps',
    { at: [0, 110] },
    node('checkNode', { at: [-106, 0], size: [40, 60] }),
    gap('middleOfSix', 212, 'middle'),
  ),
  node(
    'mainLayer',
    { at: [0, 110] },
    ...digit(3, -212),
    ...plus(-106, 'rightMatch'),
    ...digit(3, 0),
    ...equals(106),
    ...digit(0, 212, { upperRight: 'sideOfZero' }),
  ),
);

export const texts: LevelTexts = {
  win: '两边一样多，烤棉花糖咯！',
  over: '棉花糖串好了，火还没影',
  tips: ['生火还缺一根火柴，从哪儿拿？', '把加号的竖棍拖走，3-3=0'],
  share: '3+3=0？动一根火柴就对了',
};
