import { easeIn, hide, moveTo, place, sequence, show, turnTo } from '../../engine/actions.ts';
import { decoy, display, knock, level, listen, Node, nothing, right, swipe } from '../../level/words.ts';

/** The faucet only drips, but its spout is cracked: five quick knocks, or one good pull, and it comes off. */
export class LevelSorrel17_316 extends level({ tube: Node, bucket: Node, water: Node, drop: Node, checkNode: Node }) {
  openTouch() {
    const { tube, bucket, water, drop, checkNode } = this;
    const drip = sequence(place(drop.x, drop.y), show(), moveTo(0.35, drop.x, bucket.y, easeIn), hide());
    decoy(tube);
    const wobble = sequence(turnTo(0.04, 12), turnTo(0.07, -9), turnTo(0.06, 5), turnTo(0.04, 0));
    // Every knock, also on the valve, shakes a drop out, and one sees how loose the spout is.
    const rattle = () => {
      drop.run(drip);
      checkNode.run(wobble);
    };
    for (const part of [tube, checkNode]) listen(part, { start: rattle });
    const comesOff = () => {
      checkNode.active = false;
      water.active = true;
      display(bucket, 'bucket2');
      right(tube);
    };
    knock(checkNode, 5, comesOff);
    swipe(checkNode, ['down', 'left', 'right'], comesOff, { distance: 120, at: 'move', tap: nothing });
  }
}
