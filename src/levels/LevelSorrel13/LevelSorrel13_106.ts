import { Alarm, display, knock, level, listen, Node, right, shake } from '../../level/words.ts';

/** How it looks after so many pats. */
const STIRS = ['stirring', 'stirring', 'yawning', 'yawning', 'startled'];

/** A pat won't do: the puppy blinks and sleeps on. Many quick ones wake it, more with each. */
export class LevelSorrel13_106 extends level({ dog: Node, sleep: Node }) {
  private pats = 0;

  openTouch() {
    const { dog, sleep } = this;
    const doze = new Alarm();
    const sleepOn = () => {
      display(dog, 'dog1');
      sleep.active = true;
    };
    const stir = () => {
      display(dog, STIRS[Math.min(this.pats, STIRS.length - 1)]);
      sleep.active = false;
      doze.set(1, sleepOn);
    };
    const wake = () => {
      doze.stop();
      sleep.active = false;
      display(dog, 'dog2');
      right(dog);
    };
    const counted = (taps: number) => {
      this.pats = taps;
    };
    listen(dog, { start: stir });
    knock(dog, 7, wake, { counted });
    shake(wake);
  }
}
