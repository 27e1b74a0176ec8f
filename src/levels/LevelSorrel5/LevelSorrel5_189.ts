import { fadeOut } from '../../engine/actions.ts';
import { decoy, display, gripTogether, level, Node, right, spread, whileHeld } from '../../level/words.ts';

/** Twins do everything together, and so do their candles: one that is touched alone goes out again. */
export class LevelSorrel5_189 extends level({
  windowBG: Node,
  windowSpr: Node,
  cake: Node,
  twins: Node,
  fire1: Node,
  fire2: Node,
  fireNode1: Node,
  fireNode2: Node,
}) {
  openTouch() {
    const { windowBG, windowSpr, cake, twins, fire1, fire2, fireNode1, fireNode2 } = this;
    decoy(windowBG, cake, twins);
    spread(windowBG, () => display(windowSpr, 'window2'));

    const flareUp = (flame: Node) => () => {
      flame.stop();
      flame.opacity = 255;
    };
    const goOut = (flame: Node) => () => flame.run(fadeOut(0.8));
    whileHeld(fireNode1, flareUp(fire1), goOut(fire1));
    whileHeld(fireNode2, flareUp(fire2), goOut(fire2));
    gripTogether([fireNode1, fireNode2], () => {
      display(twins, 'cheering');
      right(cake);
    });
  }
}
