import { scaleTo } from '../../engine/actions.ts';
import { combine, display, drag, goTo, level, Node, overlap, right } from '../../level/words.ts';

/** A cat plus a fish is a cat that has eaten a fish. */
export class LevelPell7_28 extends level({ frame: Node, cat_2: Node, fish_2: Node, fish_3: Node }) {
  openTouch() {
    const { frame, cat_2: cat, fish_2, fish_3: fish } = this;
    combine(cat, fish, () => {
      fish.active = false;
      display(cat, 'cat2');
    });
    const isSum = () => !fish.active && overlap(cat, frame);
    drag([cat, fish_2, fish], isSum, event => {
      goTo(cat, frame);
      cat.run(scaleTo(0.2, 0.76));
      right(event, 2);
    });
  }
}
