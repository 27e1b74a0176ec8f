import { type Act, progress, type TouchEvent, type Way, went, wrongTap } from '../../level/words.ts';

/** Half of the right pull counts as a wrong move, but nothing says that it was one: the thing has moved, and stays there. */
export const halfway =
  (...ways: Way[]): Act =>
  (event: TouchEvent) => {
    if (ways.some(way => went(event, way) > 15)) progress(event);
    wrongTap(event);
  };
