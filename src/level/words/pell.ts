import { click, nothing } from '../mechanics/acts.ts';
import { speak } from './manner.ts';

export * from './index.ts';

/**
 * In the Pell families a touch counts as soon as the finger lands, a tap on what can be dragged is a drop like any
 * other, and what was dropped in vain is back at once.
 */
export const {
  tap,
  decoy,
  tapDecoy,
  knock,
  drag,
  fill,
  wield,
  dragDecoy,
  loose,
  lens,
  grip,
  hold,
  swipe,
  rub,
  scrub,
  wipe,
  ask,
} = speak({
  tap: { at: 'start', forEver: true },
  drag: { back: 0 },
  wipe: { step: 10, rest: 20, fade: 0, tap: nothing },
  pad: click,
});
