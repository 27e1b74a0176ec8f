import { display, dragDecoy, level, Node, right, scrub, tapDecoy } from '../../level/words/sorrel.ts';

/** Wood alone gives no spark; a hat of dry straw, rubbed on it, does. */
export class LevelSorrel17_127 extends level({
  checkNode: Node,
  fire: Node,
  hat: Node,
  man: Node,
  weapon: Node,
  wood: Node,
}) {
  openTouch() {
    const { checkNode, fire, hat, man } = this;
    tapDecoy(man, this.wood);
    dragDecoy(this.weapon);
    scrub(
      hat,
      checkNode,
      8,
      () => {
        hat.active = false;
        fire.active = true;
        display(man, 'warm');
        right(fire);
      },
      { lasting: true },
    );
  }
}
