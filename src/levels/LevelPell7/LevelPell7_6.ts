import { display, level, Node, right, tap, tapDecoy } from '../../level/words.ts';

/** Whoever looks at what she does finds the reason, and has to look further down for it. */
export class LevelPell7_6 extends level({ girl: Node, errorAnswers: [Node], rightAnswer: Node }) {
  openTouch() {
    tapDecoy(...this.errorAnswers);
    tap(
      this.rightAnswer,
      event => {
        display(this.girl, 'glad');
        right(event);
      },
      { at: 'end', still: true },
    );
  }
}
