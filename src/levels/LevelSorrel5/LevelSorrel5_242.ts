import { scaleTo } from '../../engine/actions.ts';
import {
  between,
  display,
  drag,
  goHome,
  level,
  Node,
  nothing,
  onto,
  press,
  right,
  showFor,
  stayAt,
  wrong,
} from '../../level/words.ts';

/** The bed flies among the stars. The only floor up there is a word, and so is the quilt that fits on it. */
export class LevelSorrel5_242 extends level({
  bed: Node,
  quilt: Node,
  question: Node,
  title2: Node,
  floorCheckNode: Node,
}) {
  openTouch() {
    const { quilt, question, title2, floorCheckNode } = this;
    press(this.bed, wrong);
    const noAnswer = { tap: nothing, miss: nothing, back: 0.15 };
    const lay = () => this.lay(title2);
    drag(title2, onto(floorCheckNode), lay, noAnswer);
    // The floor can come to the quilt, too.
    drag(floorCheckNode, onto(title2, quilt), lay, noAnswer);
    // Whoever brings the drawn one has found the floor as well.
    const layDrawn = () => {
      quilt.run(scaleTo(0.15, 0.4));
      this.lay(quilt, 0.4);
    };
    const wonder = () => showFor(1.2, question);
    const inSky = between({ xMin: -155, xMax: 155, yMin: -355 });
    drag(quilt, onto(floorCheckNode), layDrawn, { miss: wonder, back: 'never', within: inSky });
  }

  /** On top of the word, so that both can be read; around its letters a word leaves some room. */
  private lay(cover: Node, scale = 1) {
    const { floorCheckNode: floor } = this;
    const { x, y } = cover.parent!.localPoint(floor.worldPoint());
    display(this.bed, 'roomy');
    display(this.quilt, 'shared');
    // It covers those in bed, wherever somebody has left it.
    if (cover !== this.quilt) goHome(this.quilt);
    right(cover);
    stayAt(cover, { x, y: y + 0.4 * (floor.height + scale * cover.height) }, 0.15);
  }
}
