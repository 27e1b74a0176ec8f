import { decoy, display, level, Node, right, swipe, tapDecoy } from '../../level/words.ts';

/** A banana is peeled from its top down to its foot, here the rim of the cup. */
export class LevelSorrel17_111 extends level({ banana: Node, checkTop: Node, runner: Node, cup: Node }) {
  openTouch() {
    const { banana, checkTop, runner } = this;
    decoy(runner, this.cup);
    tapDecoy(banana);
    swipe(
      checkTop,
      'down',
      () => {
        display(banana, 'banana2');
        display(runner, 'treated');
        right(banana);
      },
      { distance: 170, at: 'move' },
    );
  }
}
