import { call, moveTo, sequence, together, turnBy } from '../../engine/actions.ts';
import {
  display,
  drag,
  eachFrame,
  goTo,
  keepTouches,
  level,
  Node,
  nothing,
  onto,
  overlap,
  right,
  rub,
  shake,
  swipe,
  tap,
  unlisten,
  wrong,
} from '../../level/words.ts';

/** So high they lie when they have fallen. */
const GRASS = -120;
const HAND = { x: -54, y: -46 };

/** The boy is too small for the apples, but his racket flies. */
export class LevelSorrel13_104 extends level({ beat: Node, boy: Node, sheep: Node, tree: Node, appleArr: [Node] }) {
  private hanging = new Set<Node>();

  openTouch() {
    const { appleArr, beat, boy, hanging, sheep, tree } = this;
    for (const apple of appleArr) hanging.add(apple);
    tap([boy, sheep, ...appleArr], wrong, { at: 'release' });
    swipe(beat, 'up', () => this.throw(), { distance: 200 });
    // They also fall when somebody shakes the tree, or the phone.
    const shaken = () => {
      for (const apple of hanging) this.fall(apple);
    };
    rub(tree, 6, shaken, { pulled: wrong });
    shake(shaken);
  }

  private throw() {
    const { beat } = this;
    unlisten(beat);
    beat.run(together(moveTo(1, -249, 720), turnBy(1, 2160)));
    eachFrame(() => {
      for (const apple of this.hanging) if (overlap(apple, beat)) this.fall(apple);
    });
  }

  private fall(apple: Node) {
    this.hanging.delete(apple);
    unlisten(apple);
    keepTouches(apple);
    const land = call(() => this.serve(apple));
    apple.run(sequence(moveTo(0.4, apple.x, GRASS), land));
  }

  /** A tap is enough, but one may also bring it to him. */
  private serve(apple: Node) {
    const { boy } = this;
    const eat = () => {
      goTo(apple, HAND);
      display(boy, 'happy');
      right(boy);
    };
    drag(apple, onto(boy), eat, { tap: eat, miss: nothing });
  }
}
