import { type Act, display, drag, goHome, level, Node, onto, right, tap, tapDecoy } from '../../level/words.ts';

/** The desert is dry, but there is a bottle in his trouser pocket. */
export class LevelSorrel17_122 extends level({
  bowl: Node,
  boy: Node,
  cactus: Node,
  checkNode: Node,
  desert: Node,
}) {
  openTouch() {
    const { bowl, boy, checkNode: pocket } = this;
    tapDecoy(boy, this.cactus, this.desert);
    const drink: Act = event => {
      right(event);
      display(boy, 'boy2');
      display(bowl, 'bowl2');
      goHome(bowl);
    };
    // Whoever pulls the bottle out has found it as well, and so has who holds the bowl to it.
    tap(pocket, drink, { at: 'release' });
    drag(bowl, onto(pocket), drink);
  }
}
