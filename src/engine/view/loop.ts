import { onArrival } from '../arrivals.ts';
import { rest, restingTime, STEP, step } from '../frame.ts';

/** After a pause the game goes on where it was; it does not catch up. */
const MOST_STEPS_AT_ONCE = 4;

/**
 * Steps the game 60 times a second whatever the display does, paints after that, and sleeps while
 * nothing is due. Gives what wakes it when the player does something.
 */
export function runLoop(paint: () => void) {
  let awake = false;
  let last = 0;
  /** Seconds that the game is behind the clock; a little less than nothing when it is ahead. */
  let behind = 0;
  let due = 0;
  let alarm: ReturnType<typeof setTimeout> | undefined;

  function frame(now: number) {
    behind += (now - last) / 1000;
    last = now;
    const steps = Math.min(Math.round(behind / STEP), MOST_STEPS_AT_ONCE);
    behind = Math.min(behind - steps * STEP, STEP / 2);
    try {
      for (let count = 0; count < steps; count++) step();
      if (steps) paint();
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
  return wake;
}
