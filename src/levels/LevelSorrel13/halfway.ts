import { type Act, progress, wrongTap } from '../../level/words.ts';

/** Half of the right pull counts as a wrong move, but nothing says that it was one: the thing has moved, and stays there. */
export const halfway: Act = event => {
  if (event.touch.hasCarried) progress(event);
  wrongTap(event);
};
