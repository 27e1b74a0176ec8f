import { apart, decoy, display, drag, level, Node, right } from '../../level/words/pell.ts';

/** Three programmers, and one of them only wears his hair. */
export class LevelPell8_1 extends level({ programmars: Node, hairs: Node }) {
  openTouch() {
    const [bald, ...others] = [1, 0, 2].map(place => this.programmars.children[place]);
    const [wig, ...hairs] = [1, 0, 2].map(place => this.hairs.children[place]);
    decoy(bald, ...others, ...hairs);
    drag(wig, apart(wig, bald.children[0]), event => {
      display(bald, 'programmar.proud');
      right(event, 2);
    });
  }
}
