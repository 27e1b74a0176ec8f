import { decoy, display, level, Node, right, tap } from '../../level/words.ts';

/** At the highest point the ball rests for a moment: cut off there, it falls straight down. */
export class LevelSorrel17_24 extends level({ sway: Node, btArr: [Node] }) {
  openTouch() {
    const [toTheLeft, toTheRight, straightDown, upAndDown] = this.btArr;
    decoy(toTheLeft, toTheRight, upAndDown);
    tap(straightDown, event => {
      right(event);
      display(this.sway, 'cut');
    });
  }
}
