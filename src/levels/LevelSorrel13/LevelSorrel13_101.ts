import { display, level, Node, press, right, tapDecoy, vanish, wipe, wrong } from '../../level/words.ts';

/** The sun is frozen over. It takes ninety steps of a rubbing finger until it shines. */
export class LevelSorrel13_101 extends level({ mountain: Node, sun: Node, monkeys: Node, snow: Node }) {
  openTouch() {
    const { sun, mountain, monkeys } = this;
    const thaw = () => {
      vanish(this.snow, 0.5);
      display(mountain, 'spring');
      display(monkeys, 'warm');
      right(sun);
    };
    wipe(sun, thaw, { step: 1.53 });
    tapDecoy(mountain);
    // Rubbing them doesn't help as long as the sun is cold.
    press(monkeys, wrong);
  }
}
