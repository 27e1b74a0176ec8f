import { click, drag, dragDecoy, inTurn, level, listen, Node, nothing, off, right } from '../../level/words/sorrel.ts';

/** The sandwich is ready; a germ sits on it. */
export class LevelSorrel17_81 extends level({ bowl: Node, cheese: Node, cooker: Node, germ: Node, sandwich: Node }) {
  openTouch() {
    let isOk = false;
    dragDecoy(this.bowl, this.cheese, this.cooker);
    drag(this.germ, off(this.sandwich), () => (isOk = true), { moved: () => (isOk = false), miss: nothing });
    listen(this.sandwich, { end: event => isOk && inTurn(click, right)(event) });
  }
}
