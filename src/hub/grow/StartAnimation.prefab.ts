import { label } from '../../engine/label.ts';
import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { chalk } from '../../panels/pieces.ts';
import { glory } from './glory.ts';

const proud = { ...chalk, color: '#ffe9a8', outline: { color: '#8a4420', width: 8 } };

export default node(
  'StartAnimation',
  {},
  glory('glory', { at: [0, 90] }),
  sprite('stone', 'stone.0', { at: [0, 78] }),
  sprite('hand', 'hand', { at: [44, 12], scale: 1.15 }),
  node(
    'congratulation',
    { active: false },
    label('', '恭喜你，\n成为远近闻名的金牌书童！', { ...proud, fontSize: 36, at: [45, 370] }),
    label('', 'Lv.1', { ...proud, fontSize: 26, at: [0, 274] }),
  ),
);
