import { type Act, decoy, display, knock, level, Node, right, stir } from '../../level/words.ts';

/** Everything here looks as if it were about to fall, but only the bridge can't bear three knocks. */
export class LevelPell7_10 extends level({ bigben: Node, bigben1: Node, house: Node, pisa: Node, shrine: Node }) {
  openTouch() {
    decoy(this.bigben, this.house, this.pisa, this.shrine);
    const { bigben1: bridge } = this;
    const collapse: Act = event => {
      display(bridge, 'bigben2');
      right(event, 1.5);
    };
    // Tofu quivers at each knock.
    knock(bridge, 3, collapse, { counted: taps => taps && stir(bridge) });
  }
}
