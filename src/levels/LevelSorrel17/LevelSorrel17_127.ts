import { display, dragDecoy, level, listen, Node, overlap, right, scrub, tap, wrong } from '../../level/words.ts';

/** Wood alone gives no spark; a hat of dry straw, rubbed on it, does. */
export class LevelSorrel17_127 extends level({
  checkNode: Node,
  fire: Node,
  hat: Node,
  man: Node,
  smoke: Node,
  weapon: Node,
  wood: Node,
}) {
  openTouch() {
    const { checkNode, fire, hat, man, smoke } = this;
    tap([man, this.wood], wrong, { at: 'release' });
    dragDecoy(this.weapon);
    listen(hat, { move: () => (smoke.active ||= hat.active && overlap(hat, checkNode)) });
    scrub(
      hat,
      checkNode,
      8,
      () => {
        hat.active = smoke.active = false;
        fire.active = true;
        display(man, 'warm');
        right(fire);
      },
      { lasting: true, tap: wrong },
    );
  }
}
