import { between, decoy, goTo, isSeen, level, loose, Node, press, right } from '../../level/words.ts';

/** So far down the quilts go before they would leave the picture. */
const FOOT = -290;
/** Here they no longer cover anybody. */
const SEEN = -150;

/** Who sleeps how close together is seen below the quilts only. */
export class LevelSorrel5_307 extends level({
  bed1: Node,
  bed2: Node,
  quilt1: Node,
  quilt2: Node,
  quiltCheckNode2: Node,
}) {
  openTouch() {
    const { bed2, quilt1, quilt2, quiltCheckNode2 } = this;
    loose([quilt1, quilt2], { along: 'y', within: between({ yMin: FOOT, yMax: quilt1.y }) });
    decoy(this.bed1);
    press(bed2, event => {
      if (!isSeen(quiltCheckNode2, quilt2)) return;
      // However little one looked, in the end all of them is seen.
      goTo(quilt2, { x: quilt2.x, y: Math.min(quilt2.y, SEEN) });
      right(event);
    });
  }
}
