import { onArrival } from '../arrivals.ts';
import { rest, restingTime, STEP, step } from '../frame.ts';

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

  function advance(now: number) {
    behind += (now - last) / 1000;
    last = now;
    const steps = Math.min(Math.round(behind / STEP), MOST_STEPS_AT_ONCE);
    behind = Math.min(behind - steps * STEP, STEP / 2);
    try {
      for (let count = 0; count < steps; count++) step();
    } finally {
      if (steps > 0) paint();
    }
  }

  function frame(now: number) {
    try {
      advance(now);
    } finally {
      // A fault in one frame costs that frame, not the game.
      due = restingTime();
      if (due > STEP) sleep();
      else requestAnimationFrame(frame);
    }
  }

  function sleep() {
    awake = false;
    if (due < Number.POSITIVE_INFINITY) alarm = setTimeout(wake, due * 1000);
  }

  function wake() {
    if (awake) return;
    awake = true;
    clearTimeout(alarm);
    const now = performance.now();
    rest(Math.min((now - last) / 1000, due));
    last = now;
    behind = STEP;
    requestAnimationFrame(frame);
  }

  onArrival(wake);
  wake();
  return {
    wake,
    /** Steps at once: a keyboard, for one, opens only while the browser still tells of the touch that asks for it. */
    hurry() {
      wake();
      behind = Math.max(behind, STEP);
      advance(performance.now());
    },
  };
}
