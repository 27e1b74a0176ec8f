import { STEP } from '../../engine/frame.ts';
import { theLevel } from './acts.ts';

/** One thing that is due at a time: setting it anew forgets what was pending. It ends with the level. */
export class Alarm {
  private ring?: () => void;

  get pending() {
    return this.ring !== undefined;
  }

  set(seconds: number, callback: () => void) {
    this.stop();
    this.ring = () => {
      this.ring = undefined;
      callback();
    };
    theLevel().after(seconds, this.ring);
  }

  stop() {
    if (this.ring) theLevel().cancel(this.ring);
    this.ring = undefined;
  }
}

/**
 * Happens only when something has lasted for so many seconds. It wants to be told how things are:
 * `const burn = lasting(1.5, () => right(match))`, then `{ moved: () => burn(overlap(glass, match)) }`.
 */
export function lasting(seconds: number, happen: () => void) {
  const alarm = new Alarm();
  let was = false;
  return (isSo: boolean) => {
    if (isSo === was) return;
    was = isSo;
    if (!isSo) alarm.stop();
    else alarm.set(seconds, () => theLevel().gameOver || happen());
  };
}

/**
 * From now on in every frame, until the level is over or somebody calls what it gives:
 * `const land = eachFrame(seconds => (this.bird.y -= 90 * seconds))`.
 */
export function eachFrame(happen: (seconds: number) => void) {
  const level = theLevel();
  const frame = () => (level.gameOver ? level.cancel(frame) : happen(STEP));
  level.every(0, frame);
  return () => level.cancel(frame);
}
