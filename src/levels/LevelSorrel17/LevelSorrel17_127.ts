import {
  type Act,
  click,
  display,
  drag,
  goHome,
  halfRight,
  inTurn,
  level,
  listen,
  Node,
  overlap,
  right,
  rub,
  scrub,
  tap,
  wrong,
} from '../../level/words.ts';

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
    const { checkNode, fire, hat, man, smoke, weapon, wood } = this;
    const light = () => {
      hat.active = smoke.active = false;
      fire.active = true;
      display(man, 'warm');
      right(fire);
    };
    const isTinder = () => hat.active && overlap(hat, checkNode);
    tap(man, wrong, { at: 'release' });
    // Under a finger the bare log gets warm, no more than that.
    const smoulder: Act = ({ touch }) => {
      smoke.active = isTinder() || (touch.down && !touch.isStill);
    };
    rub(wood, 8, light, {
      // Whoever rubs across the hat may begin beside it.
      over: isTinder,
      pulled: halfRight,
      moved: smoulder,
      release: smoulder,
    });
    drag(
      weapon,
      () => isTinder() && overlap(weapon, hat),
      () => {
        goHome(weapon);
        light();
      },
      { miss: event => (overlap(weapon, wood) ? halfRight : wrong)(event) },
    );
    listen(hat, { move: () => (smoke.active = isTinder()) });
    scrub(hat, checkNode, 8, light, { tap: inTurn(click, event => (isTinder() ? halfRight : wrong)(event)) });
  }
}
