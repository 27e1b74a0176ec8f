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
  shake,
  swipe,
  tap,
  unlisten,
  wrong,
} from '../../level/words.ts';

/** So high they lie when they have fallen. */
const GRASS = -120;
const HANDS = { x: -118, y: -62 };

/** The boy is too small for the apples, but his racket flies. They also fall when all is shaken. */
export class LevelSorrel13_104 extends level({ beat: Node, boy: Node, sheep: Node, tree: Node, appleArr: [Node] }) {
  private hanging = new Set<Node>();

  openTouch() {
    this.hanging = new Set(this.appleArr);
    tap([this.boy, this.sheep, this.tree, ...this.appleArr], wrong, { at: 'release' });
    swipe(this.beat, 'up', () => this.throw(), { distance: 200 });
    shake(() => {
      for (const apple of this.hanging) this.fall(apple);
    });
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
      goTo(apple, HANDS);
      this.after(0.2, () => display(apple, 'appleHeld'));
      display(boy, 'happy');
      right(boy);
    };
    drag(apple, onto(boy), eat, { tap: eat, miss: nothing });
  }
}
