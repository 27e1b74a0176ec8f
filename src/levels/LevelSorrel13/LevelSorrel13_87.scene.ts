import { node, type Plan } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

/** Their heads lie at the edge; there is room only at the other end. */
const longMatch = (y: number): Plan[] => [
  sprite('longMatch', 'longMatch', { at: [-76, y], in: 'longMatchArr' }),
  node('end', { at: [197, y], size: [146, 80], in: 'checkNodeArr' }),
];

export default levelScene(
  '来一根最长的火柴！',
  sprite('', 'table', { at: [0, -60] }),
  ...longMatch(220),
  ...longMatch(110),
  ...longMatch(0),
  sprite('shortMatch', 'shortMatch', { at: [170, -376] }),
);

export const texts: LevelTexts = {
  win: '加长版火柴，两头都能划！',
  over: '火柴们吵成一团：我最长！',
  tips: ['挑是挑不出来的，能不能让其中一根变长？', '把短火柴拖到一根长火柴的右端，接起来'],
  share: '三根火柴一样长，哪根最长？',
};
