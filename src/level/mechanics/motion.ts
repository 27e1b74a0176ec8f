import { turnBy } from '../../engine/actions.ts';
import type { Reading } from '../../engine/motion.ts';
import type { Node } from '../../engine/node.ts';
import { theLevel, vibrate } from './acts.ts';

/** On its left edge: tilted further than `far`, while top and foot are level within `slack`. */
export const liesLeft = ({ x, y }: Reading, far = 0.6, slack = 0.3) => x < -far && Math.abs(y) < slack;
export const liesRight = ({ x, y }: Reading, far = 0.6, slack = 0.3) => x > far && Math.abs(y) < slack;

export const liesOnFace = ({ x, y, z }: Reading) => Math.abs(x) < 0.22 && Math.abs(y) < 0.22 && z <= -0.9;

export const standsOnHead = ({ y, z }: Reading) => y >= 0.6 && y <= 1.1 && z >= -0.4 && z <= 0.7;
export const standsUpright = ({ y, z }: Reading) => y <= -0.7 && z >= -0.4 && z <= 0.3;

/** How much a reading has to differ from the one before to be a shake. */
const JOLT = 2;

/** Counts how often the phone was shaken; `enough` is true with every fifth time. */
export class Shakes {
  private last?: Reading;
  private count = 0;

  enough({ x, y, z }: Reading) {
    const { last } = this;
    this.last = { x, y, z };
    if (!last || Math.abs(x - last.x) + Math.abs(y - last.y) + Math.abs(z - last.z) <= JOLT) return false;
    this.count = (this.count + 1) % 5;
    return this.count === 0;
  }
}

/** Waits until the phone lies so: `tilt(liesLeft, () => right(this.boy))`. */
export function tilt(lies: (reading: Reading) => boolean, done: () => void) {
  const level = theLevel();
  level.onAccelerometerChange = reading => {
    if (level.gameOver || !lies(reading)) return;
    level.setAccelerometerEnabled(false);
    done();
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
