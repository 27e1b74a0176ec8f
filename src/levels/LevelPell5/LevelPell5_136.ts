import { display, inTurn, lastOf, level, Node, once, right, tap } from '../../level/words.ts';

/** Only six can be seen in the picture. The seventh is a word of the prompt. */
export class LevelPell5_136 extends level({ star: Node, text_1: Node, wisher: Node }) {
  openTouch() {
    const all = lastOf(7, event => {
      display(this.wisher, 'wishing');
      right(event, 1.55);
    });
    for (const star of [...this.star.children, this.text_1]) {
      const [circle] = star.children;
      tap(star, once(inTurn(() => (circle.active = true), all)));
    }
  }
}
