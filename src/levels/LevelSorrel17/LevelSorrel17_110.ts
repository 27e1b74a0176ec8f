import { repeat, sequence, turnTo } from '../../engine/actions.ts';
import { decoy, display, goTo, inArea, level, Node, pull, right, tap } from '../../level/words.ts';

/** Wherever one hides on the ground, it shakes; in the sky it doesn't. */
export class LevelSorrel17_110 extends level({
  cloud1: Node,
  cloud2: Node,
  house: Node,
  plane: Node,
  fin: Node,
  neighbours: Node,
  mainLayer: [Node],
}) {
  openTouch() {
    this.house.run(repeat(sequence(turnTo(0.06, -3), turnTo(0.12, 3), turnTo(0.06, 0)), 9));
    pull([this.cloud1, this.cloud2], { within: inArea });
    decoy(...this.mainLayer);
    // Whoever knows it by its fin needs no clear sky.
    tap([this.plane, this.fin], event => {
      right(event);
      this.neighbours.active = false;
      display(this.plane, 'saved');
      goTo(this.cloud1, { x: -110, y: 264 }, 0.4);
    });
  }
}
