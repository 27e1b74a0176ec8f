import { arrive } from './arrivals.ts';

/** For what waits between its tries, whichever scene runs meanwhile. Gives what calls it off. */
export function later(seconds: number, callback: () => void) {
  const alarm = setTimeout(() => arrive(callback), seconds * 1000);
  return () => clearTimeout(alarm);
}
