import { decoy, display, drag, level, loose, Node, onto, right, stayAt } from '../../level/words.ts';

/** A sheep that sleeps among cotton looks like cotton. */
export class LevelSorrel5_181 extends level({
  couple: Node,
  fence1: Node,
  fence2: Node,
  fenceNode: Node,
  grass: Node,
  sleep: Node,
}) {
  openTouch() {
    const { fence1, fenceNode, sleep } = this;
    loose(this.grass, { fingers: 2, along: 'x' });
    decoy(this.couple, fence1, this.fence2);
    drag(sleep, onto(fenceNode, fence1), () => {
      // Between the two fences.
      fenceNode.adopt(sleep);
      stayAt(sleep, { x: 0, y: -30 }, 0.1);
      display(sleep, 'awake');
      display(fence1, 'reunited');
      right(sleep);
    });
  }
}
