import { between, decoy, display, level, loose, Node, overlap, press, right } from '../../level/words.ts';

/** So far down the quilts go before they would leave the picture. */
const FOOT = -290;

/** Who sleeps how close together is seen below the quilts only. */
export class LevelSorrel5_307 extends level({
  bed1: Node,
  bed2: Node,
  friends: Node,
  quilt1: Node,
  quilt2: Node,
  quiltCheckNode2: Node,
}) {
  openTouch() {
    const { bed2, friends, quilt1, quilt2, quiltCheckNode2 } = this;
    loose([quilt1, quilt2], { along: 'y', within: between({ yMin: FOOT, yMax: quilt1.y }) });
    decoy(this.bed1);
    press(bed2, event => {
      if (overlap(quilt2, quiltCheckNode2)) return;
      display(friends, 'awake');
      right(event);
    });
  }
}
