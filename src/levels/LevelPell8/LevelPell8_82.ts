import { ask, display, knock, level, Node, NumberPad, right, wrong } from '../../level/words.ts';

/** Nobody can count what lies in a pig. Three quick knocks, and everybody can. */
export class LevelPell8_82 extends level({ coin: Node, pig: Node, nursery: Node, textNum: NumberPad }) {
  openTouch() {
    const { coin, pig } = this;
    knock(pig, 3, () => {
      display(pig, 'pig_2');
      display(this.nursery, 'nursery_2');
      coin.active = true;
    });
    ask(this.textNum, 9, spot => (coin.active ? right(spot, 1.55) : wrong(spot)));
  }
}
