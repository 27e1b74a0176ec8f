import { easeIn, moveTo, scaleTo, together } from '../../engine/actions.ts';
import { decoy, level, Node, right, tap } from '../../level/words.ts';

/** The biggest animal looks the smallest: the dinosaur is far away. */
export class LevelPell6_43 extends level({
  giraffe: Node,
  elephant: Node,
  dinosaur: Node,
  crocodile: Node,
  mouse: Node,
}) {
  openTouch() {
    decoy(this.giraffe, this.elephant, this.crocodile, this.mouse);
    tap(this.dinosaur, event => {
      right(event, 2);
      // It comes to stand behind them all, on the same hill, and looks over the giraffe.
      this.dinosaur.run(together(scaleTo(1, 1.1, 1.1, easeIn), moveTo(1, 42, 62, easeIn)));
    });
  }
}
