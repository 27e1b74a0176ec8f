import { type Act, display, dragDecoy, level, Node, right, tap, tapDecoy } from '../../level/words.ts';

/** The desert is dry, but there is a bottle in his trouser pocket. */
export class LevelSorrel17_122 extends level({
  bowl: Node,
  boy: Node,
  cactus: Node,
  checkNode: Node,
  desert: Node,
}) {
  openTouch() {
    const { bowl, boy } = this;
    tapDecoy(boy, this.cactus, this.desert);
    dragDecoy(bowl);
    const drink: Act = event => {
      right(event);
      display(boy, 'boy2');
      display(bowl, 'bowl2');
    };
    // Whoever pulls the bottle out has found it as well.
    tap(this.checkNode, drink, { at: 'release' });
  }
}
