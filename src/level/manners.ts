import { click } from '../core/AudioManager.ts';
import { type Act, nothing, theLevel, vibrate, wrongTap } from './mechanics/acts.ts';
import type { Dragging } from './mechanics/drag.ts';
import type { Holding } from './mechanics/hold.ts';
import type { Wiping } from './mechanics/rub.ts';
import type { Tapping } from './mechanics/tap.ts';

/** How the levels of a family answer, unless one of them says otherwise. */
interface Manner {
  /** What a tap does before anything else. */
  first: Act;
  tap: Tapping;
  drag: Dragging;
  hold?: Holding;
  wipe?: Wiping;
  /** What one feels when something has been rubbed enough. */
  rubbed: Act;
  /** What Clear and OK of a number pad do before anything else. */
  pad?(): void;
}

/** A touch counts when the finger lifts, taps click, and what was dropped in vain glides home. */
const sorrel: Manner = {
  first: click,
  tap: { at: 'end' },
  drag: { tap: wrongTap, back: 0.2 },
  rubbed: nothing,
};

/**
 * A touch counts as soon as the finger lands, a tap on what can be dragged is a drop like any other, and what was
 * dropped in vain is back at once.
 */
const pell: Manner = {
  first: nothing,
  tap: { at: 'start' },
  drag: { back: 0 },
  wipe: { step: 10, rest: 20, fade: 0, tap: nothing },
  rubbed: nothing,
  pad: click,
};

/** Made of gestures: a tap is a finger that has not moved, and the phone hums when something has been rubbed enough. */
const gestures: Manner = {
  first: click,
  tap: { at: 'end', still: true },
  drag: { tap: wrongTap, miss: wrongTap, back: 0.12 },
  hold: { steady: true },
  rubbed: vibrate,
};

/** The first line that fits the level's name counts. LevelSorrel5 changes its manner at 121. */
const families: [RegExp, Manner][] = [
  [/^Level(Sorrel5_(12[1-9]|1[3-9]\d|[2-9]\d\d)|Sorrel7_|Pell12_|Pell13_|PellIP|IP)/, gestures],
  [/^LevelSorrel/, sorrel],
  [/^/, pell],
];

/** That of the running level. */
export function manner() {
  const { levelName } = theLevel();
  return families.find(([family]) => family.test(levelName))![1];
}
