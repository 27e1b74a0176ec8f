import { repeat, scaleTo, sequence, wait } from '../../engine/actions.ts';
import { click, drag, dragDecoy, inTurn, level, listen, Node, nothing, off, right } from '../../level/words.ts';

/** The sandwich is ready; a germ sits on it. */
export class LevelSorrel17_81 extends level({ bowl: Node, cheese: Node, cooker: Node, germ: Node, sandwich: Node }) {
  openTouch() {
    let isOk = false;
    const { sandwich } = this;
    const beckon = repeat(sequence(scaleTo(0.2, 1.12), scaleTo(0.2, 1), wait(0.5)), 20);
    const serve = () => {
      isOk = true;
      if (!sandwich.running()) sandwich.run(beckon);
    };
    dragDecoy(this.bowl, this.cheese, this.cooker);
    drag(this.germ, off(this.sandwich), serve, { moved: () => (isOk = false), miss: nothing });
    listen(this.sandwich, { end: event => isOk && inTurn(click, right)(event) });
  }
}
