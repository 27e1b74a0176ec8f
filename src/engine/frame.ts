import { actionsRun, runActions } from './actions.ts';
import { forEachAnyway } from './anyway.ts';
import { arrive, deliverArrivals, hasArrivals } from './arrivals.ts';
import type { Component } from './component.ts';
import { deliverMotion, forgetMotion, hasMotion } from './motion.ts';
import { keepComponentsWith } from './node.ts';
import { nextPastime, restPastimes, runPastimes } from './pastimes.ts';
import { stage } from './scenes.ts';
import { admitTimers, nextTimer, restTimers, runTimers } from './timers.ts';
import { deliverTouches, hasTouches, loseTouches } from './touches.ts';

/** Seconds of one step of the game, whatever the display does. */
export const STEP = 1 / 60;

const loaded = new WeakSet<Component>();
const awake = new WeakSet<Component>();
const started = new WeakSet<Component>();
const starting = new Set<Component>();
const updating = new Set<Component>();

keepComponentsWith({
  wake(component) {
    if (!loaded.has(component)) {
      loaded.add(component);
      component.onLoad?.();
    }
    if (!component.node.alive) return;
    awake.add(component);
    if (!started.has(component)) starting.add(component);
    if (component.update) updating.add(component);
    component.onEnable?.();
  },
  rest(component) {
    if (!awake.delete(component)) return;
    starting.delete(component);
    updating.delete(component);
    component.onDisable?.();
  },
  end(component) {
    if (loaded.has(component)) component.onDestroy?.();
  },
});

function startNewcomers() {
  forEachAnyway(starting, component => {
    starting.delete(component);
    started.add(component);
    component.start?.();
  });
}

function update(seconds: number) {
  forEachAnyway([...updating], component => updating.has(component) && component.update!(seconds));
}

/** In a frame, what came from outside has its turn first. */
const turns = [
  admitTimers,
  deliverArrivals,
  () => deliverTouches(stage),
  deliverMotion,
  startNewcomers,
  update,
  runActions,
  runTimers,
  runPastimes,
];

/** Seconds that a card may take to come. */
const COMING = 5;

interface Cover {
  /** Closes it. */
  leave: () => void;
  /** When it was asked for. */
  since: number;
}

/** What lies over the game and keeps it still; the front-most comes last. */
let covers: Cover[] = [];

export const isCovered = () => covers.length > 0;

function coverWith(now: Cover[]) {
  // What has passed by now still counts.
  arrive(() => {});
  covers = now;
  loseTouches();
  forgetMotion();
}

/**
 * The game stands still below the host's card, and no time passes in it, until the card's answer is there or has failed.
 * Whoever tells the game of it does so after this: until then nothing arrives there. `leave` closes the card when the player
 * goes back.
 */
export async function overTheGame<Answer>(card: Promise<Answer>, leave = () => {}) {
  const cover = { leave, since: performance.now() };
  coverWith([...covers, cover]);
  try {
    return await card;
  } finally {
    coverWith(covers.filter(other => other !== cover));
  }
}

/**
 * A finger has reached the game itself. So nothing lies over it any more, though not every app tells that; only what was
 * asked for just now may still be on its way.
 */
export function uncover() {
  if (isCovered() && covers.every(({ since }) => performance.now() - since > COMING * 1000)) coverWith([]);
}

/** Leaves what lies in front of the game; tells whether there was something. */
export function leaveCover() {
  const [front] = covers.slice(-1);
  front?.leave();
  return front !== undefined;
}

/** Seconds until the game goes on: 0 when it does so in the next frame. */
function untilWork() {
  const busy = hasArrivals() || hasTouches() || hasMotion() || starting.size > 0 || updating.size > 0 || actionsRun();
  return busy ? 0 : Math.max(0, nextTimer());
}

/** One frame. Whatever fails in it, all else goes on. */
export function step() {
  if (isCovered()) return;
  forEachAnyway(turns, turn => turn(STEP));
}

/** Seconds until something is to be done: 0 when the next frame has work, endless when only the player can wake it. */
export const restingTime = () => (isCovered() ? Number.POSITIVE_INFINITY : Math.min(untilWork(), nextPastime()));

/** Lets time pass in which nothing was to be done. */
export function rest(seconds: number) {
  if (isCovered()) return;
  restTimers(seconds);
  restPastimes(seconds);
}
