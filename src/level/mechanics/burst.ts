import { isTouched } from '../../engine/touches.ts';
import { type Act, progress, theLevel, wrong } from './acts.ts';
import { Alarm } from './alarm.ts';

declare module '../../engine/node.ts' {
  interface NodeState {
    /** Its burst of taps has succeeded; a level that clears this lets it happen again. */
    tapIsWin?: boolean;
  }
}

export interface Burst {
  /**
   * The longest pause between two taps, in seconds. Fingers may take their time, unless all have to wait for the pause,
   * and more of it where there is something to look at.
   */
  within?: number;
  /** After a longer one, with the last tap; the count begins anew. */
  pause?: Act;
  /**
   * With every tap, the how-manieth it is, and 0 when the count begins anew: so that one sees it working. Then no puzzled
   * face says that it did nothing.
   */
  counted?: (taps: number) => void;
  /** More taps are too many: they are counted when they pause. */
  exactly?: boolean;
  /** Further taps after the success each succeed again … */
  repeat?: boolean;
  /** … or do this, once the fingers have paused: eager ones don't stop in time. */
  spent?: Act;
  /** Bursts that share one time only the last tap of all. */
  alarm?: Alarm;
}

/** For taps that have to follow each other quickly: does something with the last of so many. */
export function burst(count: number, done: Act, how: Burst = {}): Act {
  const { pause = wrong, exactly = false, repeat = false, spent = wrong, alarm = new Alarm(), counted } = how;
  const { within = exactly ? 0.4 : counted ? 1.2 : 0.8 } = how;
  let taps = 0;
  return event => {
    const { current } = event;
    const { state } = current;
    const succeed = () => {
      state.tapIsWin = true;
      done(event);
    };
    const judge = () => {
      if (state.tapIsWin || theLevel().gameOver) return;
      // Who now drags it, rubs it or keeps pressing is still at it.
      if (isTouched(current)) return alarm.set(within, judge);
      const enough = exactly && taps === count;
      taps = 0;
      if (enough) return succeed();
      if (counted) {
        counted(taps);
        progress(event);
      }
      pause(event);
    };
    if (state.tapIsWin && !repeat) return alarm.pending ? alarm.set(within, judge) : spent(event);
    taps++;
    counted?.(taps);
    alarm.set(within, judge);
    if (!exactly && taps >= count) succeed();
  };
}
