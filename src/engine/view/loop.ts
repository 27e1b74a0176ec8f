import { onArrival } from '../arrivals.ts';
import { rest, restingTime, STEP, step } from '../frame.ts';
import { isAllTold, sharedOut } from './fingers.ts';

/** After a pause the game goes on where it was; it does not catch up. */
const MOST_STEPS_AT_ONCE = 4;

/**
 * Steps the game 60 times a second whatever the display does, paints after that, and sleeps while
 * nothing is due. What comes from outside wakes it.
 */
export function runLoop(paint: () => void) {
  let awake = false;
  let last = 0;
  /** Seconds that the game is behind the clock; less than nothing when it is ahead. */
  let behind = 0;
  /** Seconds for which it may sleep. */
  let due = 0;
  let alarm: ReturnType<typeof setTimeout> | undefined;

  /** A step that is taken before its time is paid back: the next ones come later. */
  function advance(now: number, atLeast = 0) {
    const passed = now - last;
    last = now;
    behind += passed / 1000;
    const steps = Math.max(atLeast, Math.min(Math.round(behind / STEP), MOST_STEPS_AT_ONCE));
    // As long as it is half a step behind, uneven pictures have now none and then two: so it slowly comes out of that.
    behind = 0.98 * Math.min(behind - steps * STEP, STEP / 2);
    try {
      for (const _ of sharedOut(steps, passed)) step();
    } finally {
      if (steps > 0) paint();
    }
  }

  function frame(now: number, atLeast?: number) {
    try {
      advance(now, atLeast);
    } finally {
      // A fault in one frame costs that frame, not the game.
      due = isAllTold() ? restingTime() : 0;
      if (due > STEP) sleep();
      else requestAnimationFrame(now => frame(now));
    }
  }

  function sleep() {
    awake = false;
    if (due < Number.POSITIVE_INFINITY) alarm = setTimeout(wake, due * 1000);
  }

  /** `since`: when that happened which wakes it. A busy machine tells of it late. Gives the moment from which the game goes on. */
  function wake(since = Number.POSITIVE_INFINITY) {
    if (awake) return performance.now();
    awake = true;
    clearTimeout(alarm);
    const now = performance.now();
    const begun = Math.min(now, Math.max(last, since, now - MOST_STEPS_AT_ONCE * STEP * 1000));
    const slept = (begun - last) / 1000 + behind;
    rest(Math.min(Math.max(0, slept), due));
    last = begun;
    behind = Math.min(0, slept);
    // Whatever woke it is answered in the very next frame, unless the game is ahead already.
    requestAnimationFrame(now => frame(now, behind > -STEP / 2 ? 1 : 0));
    return begun;
  }

  onArrival(wake);
  wake();
  return {
    wake,
    /** Steps at once: a keyboard, for one, opens only while the browser still tells of the touch that asks for it. */
    hurry() {
      wake();
      advance(performance.now(), 1);
    },
  };
}
