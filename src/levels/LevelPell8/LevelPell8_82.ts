import { ask, display, knock, level, Node, NumberPad, right, shake, stir, wrong } from '../../level/words.ts';

/** Nobody can count what lies in a pig. Three quick knocks or a good shake, and everybody can. */
export class LevelPell8_82 extends level({ coin: Node, pig: Node, nursery: Node, textNum: NumberPad }) {
  openTouch() {
    const { coin, pig } = this;
    const open = () => {
      display(pig, 'pig_2');
      display(this.nursery, 'nursery_2');
      coin.active = true;
    };
    // The coins rattle, so one knocks on.
    knock(pig, 3, open, { counted: taps => taps && stir(pig) });
    shake(open);
    ask(this.textNum, 9, spot => (coin.active ? right(spot, 1.55) : wrong(spot)));
  }
}
