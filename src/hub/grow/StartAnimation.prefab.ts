/*
 * Lays out the hero's stone with light around it, a hand that points at it, and a congratulation
 * that stays hidden until StartAnimation has played the breaking.
 */
import { label } from '../../engine/label.ts';
import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { chalk } from '../../panels/pieces.ts';
import { glory } from './glory.ts';

/**
 * The outline's width varies with the letters: 8 for size 36, 4 for size 26.
 */
const proud = (width: number) => ({ ...chalk, color: '#ffe9a8', outline: { color: '#8a4420', width } });

export default node(
  'StartAnimation',
  {},
  glory('glory', { at: [0, 90] }),
  sprite('stone', 'stone.0', { at: [0, 78] }),
  sprite('hand', 'hand', { at: [44, 12], scale: 1.15 }),
  node(
    'congratulation',
    { active: false },
    label('', '恭喜你，\n成为远近闻名的金牌书童！', { ...proud(8), fontSize: 36, at: [45, 370] }),
    // A wider one leaves a hole below the dot.
    label('', 'Lv.1', { ...proud(4), fontSize: 26, at: [0, 274] }),
  ),
);
