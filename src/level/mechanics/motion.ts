import { turnBy } from '../../engine/actions.ts';
import { swayed } from '../../engine/geometry.ts';
import type { Reading } from '../../engine/motion.ts';
import type { Node } from '../../engine/node.ts';
import { playTime } from '../../engine/timers.ts';
import { theLevel, vibrate } from './acts.ts';
import { Alarm } from './alarm.ts';
import { endShow } from './show.ts';

/** On its left edge: tilted further than `far`, while top and foot are level within `slack`. */
export const liesLeft = ({ x, y }: Reading, far = 0.6, slack = 0.3) => x < -far && Math.abs(y) < slack;
export const liesRight = ({ x, y }: Reading, far = 0.6, slack = 0.3) => x > far && Math.abs(y) < slack;

export const liesOnFace = ({ x, y, z }: Reading) => Math.abs(x) < 0.22 && Math.abs(y) < 0.22 && z <= -0.9;

export const standsOnHead = ({ y, z }: Reading) => y >= 0.6 && y <= 1.1 && z >= -0.4 && z <= 0.7;
export const standsUpright = ({ y, z }: Reading) => y <= -0.7 && z >= -0.4 && z <= 0.3;

/** How much a reading has to differ from the one before to be a shake. */
const JOLT = 2;

/** So long, so wide and so fast the picture rattles after a jolt. */
const RATTLE = { seconds: 0.4, wide: 12, turns: 10 };

/** A phone tells this before it knows how it lies. */
const isBlank = ({ x, y, z }: Reading) => !x && !y && !z;

/**
 * Counts how often the phone was shaken; `enough` is true with every fifth time. When that comes too early, it is the
 * first of the next five. With every single one the picture rattles, or nobody would go on; that is only to be seen.
 */
export class Shakes {
  private last?: Reading;
  private count = 0;
  private since = 0;

  enough({ x, y, z }: Reading, isDue = true) {
    const { last } = this;
    this.last = { x, y, z };
    if (!last || isBlank(last) || Math.abs(x - last.x) + Math.abs(y - last.y) + Math.abs(z - last.z) <= JOLT)
      return false;
    this.since = playTime();
    theLevel().every(0, this.rattle);
    this.count = (this.count + 1) % 5;
    if (this.count) return false;
    if (!isDue) this.count = 1;
    return isDue;
  }

  private rattle = () => {
    const level = theLevel();
    const passed = playTime() - this.since;
    const rest = 1 - passed / RATTLE.seconds;
    const x = RATTLE.wide * rest * Math.sin(passed * RATTLE.turns * 2 * Math.PI);
    for (const thing of level.node.children)
      if (thing.name !== 'background' && level.isOfPuzzle(thing))
        thing.sway = rest > 0 ? swayed({ x: 0, y: 0 }, 1, 0, { x, y: 0 }) : undefined;
    if (rest <= 0) level.cancel(this.rattle);
  };
}

/** It neither lies on a side nor stands on its head. */
const isBack = ({ x, y }: Reading) => Math.abs(x) < 0.3 && y < 0.3;

/**
 * However long the phone stays so, it was one move: that happens again only after it has been turned back. It wants to
 * hear every reading: `const fall = eachTilt(liesLeft, () => wrong(this.girl))`, then `fall(reading)`.
 */
export function eachTilt(lies: (reading: Reading) => boolean, happen: () => void) {
  let isDone = false;
  return (reading: Reading) => {
    if (isBack(reading)) isDone = false;
    if (isDone || !lies(reading)) return;
    isDone = true;
    happen();
  };
}

/**
 * Waits until the phone lies so: `tilt(liesLeft, () => right(this.boy))`. Where it has to stay so for some seconds, it may
 * sway meanwhile: what counts is how it lies in the end. What has `begun` shows that it works.
 */
export function tilt(lies: (reading: Reading) => boolean, done: () => void, seconds = 0, begun = () => {}) {
  const level = theLevel();
  const patience = new Alarm();
  let liesSo = false;
  const judge = () => {
    if (level.gameOver || !liesSo) return;
    level.setAccelerometerEnabled(false);
    endShow();
    done();
  };
  level.onAccelerometerChange = reading => {
    if (level.gameOver) return;
    liesSo = lies(reading);
    if (!liesSo || patience.pending) return;
    if (!seconds) return judge();
    patience.set(seconds, judge);
    begun();
  };
  level.setAccelerometerEnabled(true);
}

/** Waits until the phone has been shaken well; it answers with a hum. */
export function shake(done: () => void) {
  const shakes = new Shakes();
  tilt(
    reading => shakes.enough(reading),
    () => {
      vibrate();
      done();
    },
  );
}

/**
 * When the result comes, the phone is held upright again: what was right with it turned over then turns as well,
 * so many degrees clockwise.
 */
export const turnAlong = (node: Node, degrees: number) => theLevel().after(0.9, () => node.run(turnBy(0.2, degrees)));
