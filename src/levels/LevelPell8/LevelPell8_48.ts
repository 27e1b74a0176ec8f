import { decoy, display, level, Node, right, rub, shake, wrong } from '../../level/words.ts';

/** Everybody knows this bottle: what is in it comes out only when it is shaken. */
export class LevelPell8_48 extends level({ noodles: Node, salad: Node, role: Node }) {
  openTouch() {
    const { noodles, salad } = this;
    decoy(noodles);
    const pour = () => {
      display(salad, 'salad_2');
      display(this.role, 'glad');
      right(noodles, 1.5);
    };
    shake(pour);
    // A finger can shake the bottle as well.
    rub(salad, 6, pour, { pulled: wrong });
  }
}
