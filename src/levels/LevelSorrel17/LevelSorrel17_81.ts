import { repeat, scaleTo, sequence, wait } from '../../engine/actions.ts';
import {
  Alarm,
  click,
  display,
  drag,
  dragDecoy,
  goTo,
  inTurn,
  level,
  Node,
  nothing,
  off,
  right,
  solved,
} from '../../level/words.ts';

/** The sandwich is ready; a germ sits on it. */
export class LevelSorrel17_81 extends level({ bowl: Node, cheese: Node, cooker: Node, germ: Node, sandwich: Node }) {
  openTouch() {
    const { germ, sandwich } = this;
    const served = new Alarm();
    const beckon = repeat(sequence(scaleTo(0.2, 1.12), scaleTo(0.2, 1), wait(0.5)), 20);
    const eat = inTurn(click, () => served.stop(), right);
    const serve = () => {
      solved();
      // It slinks off the plate.
      goTo(germ, { x: 168, y: -250 });
      display(germ, 'beaten');
      if (!sandwich.running()) sandwich.run(beckon);
      // Whoever doesn't take it gets it served.
      served.set(2.5, () => right(sandwich));
    };
    dragDecoy(this.bowl, this.cheese, this.cooker);
    drag(germ, off(sandwich), serve, { miss: nothing });
    // It is solved by then, and nothing else listens any more.
    sandwich.on('touchend', event => served.pending && eat(event));
  }
}
