import { call, sequence, wait } from '../../engine/actions.ts';
import type { Reading } from '../../engine/motion.ts';
import { AREA } from '../../engine/scenes.ts';
import {
  type Act,
  Alarm,
  click,
  display,
  goHome,
  isUpon,
  level,
  Node,
  right,
  settle,
  standsOnHead,
  standsUpright,
  stir,
  type TouchEvent,
  whileHeld,
  wrongTap,
} from '../../level/words.ts';

/** Turned over with the phone, the hourglass would run again; but it falls, unless a finger holds it. */
export class LevelSorrel17_92 extends level({ sandglass: Node }) {
  private isCanClickFlag = false;
  /** It has fallen, and does so only once until the phone is upright again. */
  private isFallen = false;
  /** Rings when a finger has been there long enough. */
  private patience = new Alarm();

  openTouch() {
    const { patience, sandglass } = this;
    settle(sandglass);
    this.setAccelerometerEnabled(true);
    const letGo: Act = event => {
      const isTap = patience.pending && event.touch.isTap;
      patience.stop();
      if (isTap) wrongTap(event);
      else stir(sandglass);
    };
    whileHeld(sandglass, event => this.hold(event), letGo);
  }

  /** Whoever takes hold first and then turns the phone over only has to hold on. */
  private hold(event: TouchEvent) {
    this.patience.set(1.5, () => {
      event.touch.spent = true;
      if (this.gameOver || !isUpon(event.touch, this.sandglass)) return;
      if (this.isCanClickFlag) this.run();
      else this.hold(event);
    });
  }

  private run() {
    const { sandglass } = this;
    click();
    // All the sand is on top, and a moment later it runs.
    sandglass.scaleY = -1;
    const flow = call(() => {
      sandglass.scaleY = 1;
      display(sandglass, 'sandglass2');
      right(sandglass);
      this.after(0.9, () => goHome(sandglass));
    });
    sandglass.run(sequence(wait(0.2), flow));
  }

  onAccelerometerChange(reading: Reading) {
    const { patience, sandglass } = this;
    if (this.gameOver) return;
    if (this.isCanClickFlag && standsUpright(reading)) {
      this.isCanClickFlag = this.isFallen = false;
      goHome(sandglass);
    }
    if (!standsOnHead(reading)) return;
    this.isCanClickFlag = true;
    if (this.isFallen) return;
    if (sandglass.y + 10 >= AREA.height / 2) {
      this.isFallen = true;
      goHome(sandglass, 0);
      // To turn it over was right, so no puzzled face says otherwise.
      this.lose();
    } else if (!patience.pending) sandglass.y += 10;
  }
}
