import { forEachAnyway } from './anyway.ts';
import { events } from './events.ts';
import { machine } from './machine.ts';

/** In units of gravity: upright y = -1, on its left edge x = -1, face down z = -1. */
export interface Reading {
  x: number;
  y: number;
  z: number;
}

let wanted = false;
let readings: Reading[] = [];

/** While it is on, each reading becomes a "deviceMotion" event. */
export function listenToMotion(on: boolean) {
  wanted = on;
  machine.senseMotion(on);
}

export function feedMotion(reading: Reading) {
  if (wanted) readings.push(reading);
}

export const hasMotion = () => readings.length > 0;

export function deliverMotion() {
  const now = readings;
  readings = [];
  forEachAnyway(now, reading => events.emit('deviceMotion', reading));
}
