import { type Action, fadeIn, repeat, scaleTo, sequence } from '../../engine/actions.ts';

const throb = sequence(...[0.85, 1, 0.9, 1].map(scale => scaleTo(0.15, scale)));

/** Something bursts: it is there at once and throbs twice. */
export const flare: Action = sequence(fadeIn(0.1), repeat(throb, 2));
