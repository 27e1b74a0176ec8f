import { type Act, wrong } from './acts.ts';
import { Alarm } from './alarm.ts';

declare module '../../engine/node.ts' {
  interface NodeState {
    /** Its burst of taps has succeeded; a level that clears this lets it happen again. */
    tapIsWin?: boolean;
  }
}

export interface Burst {
  /** The longest pause between two taps, in seconds. */
  within?: number;
  /** After a longer one, with the last tap; the count begins anew. */
  pause?: Act;
  /** Further taps after the success each succeed again … */
  repeat?: boolean;
  /** … or do this. */
  spent?: Act;
  /** Bursts that share one time only the last tap of all. */
  alarm?: Alarm;
}

/** For taps that have to follow each other quickly: does something with the last of so many. */
export function burst(count: number, done: Act, how: Burst = {}): Act {
  const { within = 0.22, pause = wrong, repeat = false, spent = wrong, alarm = new Alarm() } = how;
  let taps = 0;
  return event => {
    const { state } = event.current;
    if (state.tapIsWin && !repeat) return spent(event);
    alarm.set(within, () => {
      if (state.tapIsWin) return;
      taps = 0;
      pause(event);
    });
    if (++taps < count) return;
    state.tapIsWin = true;
    done(event);
  };
}
