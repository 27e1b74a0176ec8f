import { moveTo, together, turnBy } from '../../engine/actions.ts';
import {
  display,
  eachFrame,
  goTo,
  isHome,
  level,
  Node,
  overlap,
  right,
  settle,
  swipe,
  tap,
  tapDecoy,
  unlisten,
  wrong,
} from '../../level/words/sorrel.ts';

/** So high they lie when they have fallen. */
const GRASS = -120;
const HAND = { x: -54, y: -46 };

/** The boy is too small for the apples, but his racket flies. */
export class LevelSorrel13_104 extends level({ beat: Node, boy: Node, sheep: Node, tree: Node, appleArr: [Node] }) {
  openTouch() {
    const { beat, boy, appleArr } = this;
    settle(...appleArr);
    tapDecoy(boy, this.sheep, this.tree);
    swipe(beat, 'up', () => this.throw(), { distance: 200 });
    tap(
      appleArr,
      event => {
        const { current: apple } = event;
        if (isHome(apple)) wrong(event);
        if (apple.y !== GRASS) return;
        goTo(apple, HAND);
        display(boy, 'happy');
        right(boy);
      },
      { still: true },
    );
  }

  private throw() {
    const { beat } = this;
    unlisten(beat);
    beat.run(together(moveTo(1, -249, 720), turnBy(1, 2160)));
    eachFrame(() => {
      for (const apple of this.appleArr)
        if (isHome(apple) && overlap(apple, beat)) apple.run(moveTo(0.4, apple.x, GRASS));
    });
  }
}
