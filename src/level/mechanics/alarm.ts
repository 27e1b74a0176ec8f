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
