import { ask, decoy, display, level, Node, NumberPad, right } from '../../level/words.ts';

/** However hungry he is: after the first egg his stomach isn't empty any more. */
export class LevelPell8_52 extends level({ role_egg: Node, textNum: NumberPad }) {
  openTouch() {
    const { role_egg } = this;
    decoy(role_egg);
    ask(this.textNum, 1, spot => {
      display(role_egg, 'fed');
      right(spot, 1.55);
    });
  }
}
