import { decoy, level, Node, right, tap } from '../../level/words.ts';

/** Whiskers and a party hat don't make a cat. */
export class LevelSorrel17_40 extends level({ cats: Node, circle: Node }) {
  openTouch() {
    const { cats, circle } = this;
    decoy(cats);
    const found = () => {
      right(circle);
      circle.opacity = 255;
    };
    tap(circle, found, { still: true });
  }
}
