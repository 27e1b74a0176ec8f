import { forEachAnyway } from './anyway.ts';
import type { Component } from './component.ts';
import type { Node } from './node.ts';

export interface Repetition {
  /** Seconds to the first call. */
  first: number;
  /** Seconds from call to call. */
  every: number;
  /** How many calls in all. */
  times: number;
}

interface Timer extends Repetition {
  owner: Component;
  callback: () => void;
  left: number;
  /** Set in this frame: its time counts from the next one on. */
  fresh: boolean;
  gone?: boolean;
}

/** Sums of frame times miss their mark by a hair. */
export const HAIR = 1e-9;

let timers: Timer[] = [];
let passed = 0;

/** Seconds that the game has run since it was opened. */
export const playTime = () => passed;

let isHalted = (_node: Node) => false;

/** No time passes for these: their actions and timers wait. Without anybody, it does for all. */
export function halt(who = (_node: Node) => false) {
  isHalted = who;
}

/** Time passes for the node. */
export const hasTime = (node: Node) => node.inScene && !isHalted(node);

const waits = ({ owner }: Timer) => isHalted(owner.node);

export function setTimer(owner: Component, callback: () => void, repetition: Repetition) {
  if (owner.node?.destroyed) return;
  if (timers.some(timer => timer.owner === owner && timer.callback === callback && !timer.gone)) return;
  timers.push({ ...repetition, owner, callback, left: repetition.first || 0, fresh: true });
}

export function cancelTimers(owner: Component, callback?: () => void) {
  for (const timer of timers)
    if (timer.owner === owner && (!callback || timer.callback === callback)) timer.gone = true;
}

/** At the beginning of a frame: what was set until now begins to count. */
export function admitTimers() {
  timers = timers.filter(timer => !timer.gone);
  for (const timer of timers) timer.fresh = false;
}

export function runTimers(seconds: number) {
  passed += seconds;
  forEachAnyway([...timers], timer => {
    if (timer.gone || timer.fresh || waits(timer)) return;
    timer.left -= seconds;
    if (timer.left > HAIR) return;
    if (--timer.times <= 0) timer.gone = true;
    else timer.left += timer.every;
    timer.callback.call(timer.owner);
  });
}

/** Time that passed while nothing else was going on. */
export function restTimers(seconds: number) {
  passed += seconds;
  for (const timer of timers) if (!waits(timer)) timer.left -= seconds;
}

/** Seconds until the next timer is due. */
export const nextTimer = () =>
  Math.min(...timers.map(timer => (timer.gone || waits(timer) ? Number.POSITIVE_INFINITY : timer.left)));
