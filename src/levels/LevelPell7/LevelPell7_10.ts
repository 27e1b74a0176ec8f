import { decoy, display, knock, level, Node, right } from '../../level/words.ts';

/** Everything here looks as if it were about to fall, but only the bridge can't bear three knocks. */
export class LevelPell7_10 extends level({ bigben: Node, bigben1: Node, house: Node, pisa: Node, shrine: Node }) {
  openTouch() {
    decoy(this.bigben, this.house, this.pisa, this.shrine);
    knock(this.bigben1, 3, event => {
      display(this.bigben1, 'bigben2');
      right(event, 1.5);
    });
  }
}
