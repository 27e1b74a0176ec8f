import { forEachAnyway } from './anyway.ts';

/**
 * What comes from outside (an answer, a picture, a host's callback) waits here for the next frame,
 * so that game code only ever runs inside a frame, and every arrival wakes a resting game.
 */
let waiting: (() => void)[] = [];
let alarm = () => {};

export function arrive(callback: () => void) {
  waiting.push(callback);
  alarm();
}

/** Called at every arrival: the view sets its loop going again. */
export function onArrival(wake: () => void) {
  alarm = wake;
}

export const hasArrivals = () => waiting.length > 0;

export function deliverArrivals() {
  const now = waiting;
  waiting = [];
  forEachAnyway(now, callback => callback());
}
