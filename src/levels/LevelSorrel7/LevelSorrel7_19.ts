import { display, level, Node, press, right, wrong } from '../../level/words.ts';

/** More would be more, but nobody has ever printed a note of 40; she has painted it. */
export class LevelSorrel7_19 extends level({ girl: Node, money1: Node, money2: Node }) {
  openTouch() {
    const { girl } = this;
    press([girl, this.money1], wrong);
    press(this.money2, event => {
      display(girl, 'caught');
      right(event);
    });
  }
}
