import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';

/** An open hand: from the thumb to the little finger, each can be folded. */
export const glove = (placing: { at: [number, number]; rotation?: number; scale?: number }) =>
  node(
    'glove',
    placing,
    sprite('hand', 'hand'),
    sprite('finger1', 'finger1', { at: [140, 44] }),
    sprite('finger2', 'finger2', { at: [68, 118] }),
    sprite('finger3', 'finger3', { at: [23, 124] }),
    sprite('finger4', 'finger4', { at: [-22, 124] }),
    sprite('finger5', 'finger5', { at: [-67, 112] }),
  );
