import { display, level, Node, right, tap, tapDecoy } from '../../level/words/sorrel.ts';

/** The desert is dry, but his pocket bulges: there is a bottle in it. */
export class LevelSorrel17_122 extends level({
  bowl: Node,
  boy: Node,
  cactus: Node,
  checkNode: Node,
  desert: Node,
}) {
  openTouch() {
    const { bowl, boy } = this;
    tapDecoy(bowl, boy, this.cactus, this.desert);
    tap(this.checkNode, event => {
      right(event);
      display(boy, 'boy2');
      display(bowl, 'bowl2');
    });
  }
}
