import { fadeIn } from '../../engine/actions.ts';
import {
  type Act,
  bearing,
  burst,
  display,
  drag,
  goTo,
  isTurned,
  lastOf,
  level,
  listen,
  Node,
  once,
  onto,
  overlap,
  press,
  right,
  tap,
  unlisten,
  vanish,
  vanishInto,
  wield,
  wrong,
} from '../../level/words.ts';

/** The fish want to go home at once, the mermaid only when the moon is out. A sundial can see to that. */
export class LevelSorrel7_53 extends level({
  shore: Node,
  sun: Node,
  boy: Node,
  face: Node,
  girl: Node,
  ghost: Node,
  mirror: Node,
  plank: Node,
  timepiece: Node,
  hand: Node,
  water: Node,
  fishArr: [Node],
}) {
  openTouch() {
    const { sun, face, girl, ghost, mirror, timepiece, hand, water, fishArr } = this;
    const back = lastOf(fishArr.length + 1, () => right(this.node));
    press([water, this.plank, this.boy], wrong);
    const isOverTheSea = (fish: Node) => fish.y > water.y || overlap(fish, water);
    drag(fishArr, isOverTheSea, event => {
      vanishInto(event.current, water);
      back(event);
    });
    drag(mirror, onto(water), () => {
      mirror.active = false;
      ghost.run(fadeIn(0.2));
    });
    /** At night it stays with the moon. */
    const point = (degrees: number) => {
      if (!face.active) hand.rotation = degrees;
    };
    const nightfall = once(event => {
      display(this.shore, 'night');
      vanish(sun);
      point(180);
      face.active = true;
      unlisten(girl);
      display(girl, 'girl2');
      goTo(girl, { x: water.x + 165, y: water.y + 40 }, 0.4);
      back(event);
    });
    // Half in the sea it has set.
    drag(sun, () => sun.y < 140, nightfall);
    tap(timepiece, burst(5, nightfall, { counted: taps => point(36 * taps) }));
    const followFinger: Act = event => {
      // A tap may slide a little.
      if (event.touch.isStill) return;
      point(90 + bearing(hand.worldPoint(), event.touch.location));
      if (isTurned(hand, [150, 210])) nightfall(event);
    };
    listen(timepiece, { move: followFinger });
    // What sailors took for mermaids were sea cows, and the dial brings it to light.
    const look = () => display(girl, overlap(girl, timepiece) ? 'dugong' : 'girl1');
    wield(girl, look, {
      miss: event => {
        display(girl, 'girl1');
        wrong(event);
      },
    });
  }
}
