import { between, display, drag, level, Node, right, tapDecoy } from '../../level/words.ts';
import { halfway } from './halfway.ts';

/** A duck's head is no higher than this, and this one goes no lower. */
const LOW = { first: -70, last: -136 };

/** The duck can't stand heights, and carries its head up there itself. */
export class LevelSorrel13_105 extends level({ duck1: Node, duck2: Node }) {
  openTouch() {
    const { duck1, duck2 } = this;
    const isLow = () => duck2.y <= LOW.first;
    const relieve = () => {
      display(duck2, 'happy');
      right(duck1);
    };
    drag(duck2, isLow, relieve, {
      along: 'y',
      within: between({ yMin: LOW.last, yMax: duck2.y }),
      back: 'never',
      miss: halfway,
    });
    tapDecoy(duck1);
  }
}
