import { display, level, listen, Node, right, tapDecoy, went } from '../../level/words.ts';

/** Her height, from the first step on the catwalk to the longest legs; from 300 on she is content. */
const [SHORT, CONTENT, LONG] = [190, 300, 331];

/** So high up they reach. */
const BOOTS = 120;

/** The goose wants nothing but legs: only they grow when she is pulled up. */
export class LevelSorrel17_313 extends level({ duck: Node }) {
  openTouch() {
    const { duck } = this;
    let before = SHORT;
    tapDecoy(duck);
    listen(duck, {
      start: () => {
        before = duck.height;
      },
      move: event => {
        // Her boots may also be pulled down.
        const isByHerBoots = event.touch.start.y < duck.worldPoint().y + BOOTS;
        const pulled = went(event, 'up');
        const stretched = isByHerBoots ? Math.abs(pulled) : pulled;
        duck.height = Math.min(Math.max(before + stretched / duck.scaleY, SHORT), LONG);
        if (duck.height < CONTENT) return;
        display(duck, 'proud');
        right(this.node);
      },
    });
  }
}
