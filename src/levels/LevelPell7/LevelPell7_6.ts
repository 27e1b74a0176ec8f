import { type Act, display, level, Node, right, tap, tapDecoy } from '../../level/words.ts';

/** Whoever looks at what she does finds the reason, and has to look further down for it. */
export class LevelPell7_6 extends level({ girl: Node, errorAnswers: [Node], rightAnswer: Node, onions: [Node] }) {
  openTouch() {
    tapDecoy(...this.errorAnswers);
    const answer: Act = event => {
      display(this.girl, 'glad');
      right(event);
    };
    // Who points at the onions has understood it, too.
    tap([this.rightAnswer, ...this.onions], answer, { at: 'end', still: true });
  }
}
