import { display, level, Node, right, tapDecoy, vanish, wipe } from '../../level/words.ts';

/** The sun is frozen over. It takes ninety steps of a rubbing finger until it shines. */
export class LevelSorrel13_101 extends level({ mountain: Node, sun: Node, monkeys: Node, snow: Node }) {
  openTouch() {
    const { sun, mountain } = this;
    const thaw = () => {
      vanish(this.snow, 0.5);
      display(mountain, 'spring');
      display(this.monkeys, 'warm');
      right(sun);
    };
    wipe(sun, thaw, { step: 1.53 });
    tapDecoy(mountain);
  }
}
