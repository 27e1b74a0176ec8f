import { decoy, display, level, Node, right, tap } from '../../level/words.ts';

/** Whoever breathes fire has never blown out a candle. */
export class LevelSorrel17_22 extends level({ dragon: Node, btArr: [Node] }) {
  openTouch() {
    const [answer, ...others] = this.btArr;
    decoy(...others);
    tap(answer, event => {
      right(event);
      display(this.dragon, 'oops');
    });
  }
}
