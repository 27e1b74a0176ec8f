import { click, inTurn, wrong } from '../mechanics/acts.ts';
import { speak } from './manner.ts';

export * from './index.ts';

/** In the Sorrel families a touch counts when the finger lifts, taps click, and what was dropped in vain glides home. */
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
  first: click,
  tap: { at: 'end', forEver: true },
  drag: { tap: inTurn(click, wrong), back: 0.2, forEver: true },
});
