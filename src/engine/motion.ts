import { events } from './events.ts';
import { machine } from './machine.ts';

/** In units of gravity: upright y = -1, on its left edge x = -1, face down z = -1. */
export interface Reading {
  x: number;
  y: number;
  z: number;
}

let wanted = false;
/** Of what the game has had no time to hear, only this counts: it doesn't catch up. */
let latest: Reading | undefined;

/** How the phone has been held until now is nobody's move any more. */
export function forgetMotion() {
  latest = undefined;
}

/** While it is on, each reading becomes a "deviceMotion" event. */
export function listenToMotion(on: boolean) {
  wanted = on;
  forgetMotion();
  machine.senseMotion(on);
}

export function feedMotion(reading: Reading) {
  if (wanted) latest = reading;
}

export const hasMotion = () => latest !== undefined;

export function deliverMotion() {
  const reading = latest;
  latest = undefined;
  if (reading) events.emit('deviceMotion', reading);
}
