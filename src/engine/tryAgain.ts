import { events } from './events.ts';
import { later } from './later.ts';

/** Told on the notice board when the network is back. */
export const EventOnline = 'online';

/** Seconds after which what never came is asked for again; from then on each pause is twice as long. */
const PAUSE = 3;

/** Tries again after the pause, or as soon as the network is back. The try hears which pause comes next. */
export function tryAgain(ask: (pause: number) => void, pause = PAUSE) {
  const askNow = () => {
    callOff();
    ask(PAUSE);
  };
  const callOff = later(pause, () => {
    events.off(EventOnline, askNow);
    ask(2 * pause);
  });
  events.once(EventOnline, askNow);
}
