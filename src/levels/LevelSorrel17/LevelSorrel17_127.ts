import { display, drag, goHome, level, listen, Node, overlap, right, scrub, tap, wrong } from '../../level/words.ts';

/** Wood alone gives no spark; a hat of dry straw on it does, rubbed there or drilled with the axe. */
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
    const { checkNode, fire, hat, man, smoke, weapon } = this;
    const light = () => {
      hat.active = smoke.active = false;
      fire.active = true;
      display(man, 'warm');
      right(fire);
    };
    tap([man, this.wood], wrong, { at: 'release' });
    drag(
      weapon,
      () => overlap(hat, checkNode) && overlap(weapon, hat),
      () => {
        goHome(weapon);
        light();
      },
    );
    listen(hat, { move: () => (smoke.active = hat.active && overlap(hat, checkNode)) });
    scrub(hat, checkNode, 8, light, { tap: wrong });
  }
}
