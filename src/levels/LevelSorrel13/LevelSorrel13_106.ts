import { Alarm, display, knock, level, listen, Node, right, whilePlaying } from '../../level/words/sorrel.ts';

/** A pat won't do: the puppy blinks and sleeps on. Many quick ones wake it. */
export class LevelSorrel13_106 extends level({ dog: Node, sleep: Node }) {
  openTouch() {
    const { dog, sleep } = this;
    const doze = new Alarm();
    const stir = (awake: boolean) => {
      display(dog, awake ? 'stirring' : 'dog1');
      sleep.active = !awake;
    };
    const blink = whilePlaying(() => {
      stir(true);
      doze.set(1, () => stir(false));
    });
    const wake = () => {
      doze.stop();
      display(dog, 'dog2');
      right(dog);
    };
    listen(dog, { start: blink });
    knock(dog, 7, wake);
  }
}
