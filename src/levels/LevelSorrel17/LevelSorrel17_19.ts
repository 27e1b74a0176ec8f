import { scaleTo, sequence } from '../../engine/actions.ts';
import { display, knock, level, Node, right } from '../../level/words.ts';

/** A film is liked with a double tap, on the heart or anywhere on the film. */
export class LevelSorrel17_19 extends level({ film: Node, heart1: Node, heart2: Node }) {
  openTouch() {
    const { film, heart1, heart2 } = this;
    const like = () => {
      right(heart1);
      display(film, 'liked');
      heart2.run(sequence(scaleTo(0.1, 1.08), scaleTo(0.08, 1)));
    };
    knock([heart1, film], 2, like, { exactly: true });
  }
}
