import { display, inTurn, knock, level, listen, Node, right, wrong } from '../../level/words/sorrel.ts';

/** A pat won't do: the puppy turns over and sleeps on. Many quick ones wake it. */
export class LevelSorrel13_106 extends level({ dog: Node, sleep: Node }) {
  openTouch() {
    const { dog, sleep } = this;
    const wake = () => {
      display(dog, 'dog2');
      sleep.active = false;
      right(dog);
    };
    listen(dog, { start: () => sleep.active && display(dog, 'stirring') });
    knock(dog, 7, wake, { pause: inTurn(wrong, () => display(dog, 'dog1')) });
  }
}
