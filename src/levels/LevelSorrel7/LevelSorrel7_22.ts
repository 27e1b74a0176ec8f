import { between, decoy, display, drag, inArea, isHidden, level, Node, pull, right } from '../../level/words.ts';

/** The quilt is too short for all of him. But where it is missing in the end, a cat lies. */
export class LevelSorrel7_22 extends level({ bubble: Node, bed: Node, quilt: Node, footCheckNode: Node }) {
  openTouch() {
    const { bed, quilt, footCheckNode } = this;
    decoy(bed);
    const areFeetWarm = () => isHidden(footCheckNode, quilt);
    const down = { fingers: 1, along: 'y', within: between({ yMin: -120, yMax: 0 }), back: 'never' } as const;
    const sleepOn = () => {
      this.bubble.active = false;
      display(bed, 'warm');
      right(bed);
    };
    drag(quilt, areFeetWarm, sleepOn, down);
    pull(quilt, { fingers: 2, along: 'x', within: inArea });
  }
}
