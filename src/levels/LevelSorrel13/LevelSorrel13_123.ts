import { scaleTo } from '../../engine/actions.ts';
import { display, level, Node, right, tap, wrong, zoom } from '../../level/words.ts';

/** The little one has to grow, or the big one to shrink, and two fingers can see to that. */
export class LevelSorrel13_123 extends level({ ox1: Node, ox2: Node }) {
  openTouch() {
    const { ox1, ox2 } = this;
    // Whoever pushes one against the other sees that this is of no use.
    tap([ox1, ox2], wrong, { at: 'release' });
    const beat = () => {
      display(ox1, 'beaten');
      display(ox2, 'winner');
      right(ox2);
    };
    const grown = () => {
      ox2.run(scaleTo(0.2, 1.4));
      beat();
    };
    zoom(ox2, { least: 0.7, most: 1.4, until: 1.3, zoomed: grown });
    zoom(ox1, { until: 0.6, zoomed: beat });
  }
}
