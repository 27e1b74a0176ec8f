import { decoy, display, level, Node, right, tap } from '../../level/words.ts';

/** More would be more, but nobody has ever printed a note of 40; she has painted it. */
export class LevelSorrel7_19 extends level({ girl: Node, money1: Node, money2: Node }) {
  openTouch() {
    const { girl } = this;
    decoy(girl, this.money1);
    tap(this.money2, event => {
      display(girl, 'caught');
      right(event);
    });
  }
}
