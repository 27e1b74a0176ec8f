import { arrive } from './arrivals.ts';

/** For what waits between its tries, whichever scene runs meanwhile. Gives what calls it off. */
export function later(seconds: number, callback: () => void) {
  let wanted = true;
  const alarm = setTimeout(() => arrive(() => wanted && callback()), seconds * 1000);
  return () => {
    wanted = false;
    clearTimeout(alarm);
  };
}
