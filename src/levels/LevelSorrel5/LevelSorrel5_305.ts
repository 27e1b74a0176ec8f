import { jumpBy, moveBy, sequence } from '../../engine/actions.ts';
import {
  almost,
  almostTap,
  answerCalls,
  display,
  drag,
  dragDecoy,
  goTo,
  level,
  Node,
  overlap,
  press,
  right,
  swipe,
  wrong,
} from '../../level/words.ts';

/** A plush clock can't ring. But it is soft enough to land on her head. */
export class LevelSorrel5_305 extends level({
  bed: Node,
  bedspread: Node,
  cupboard: Node,
  clock: Node,
  water: Node,
  face: Node,
  headCheckNode: Node,
}) {
  openTouch() {
    const { bed, bedspread, clock, face, headCheckNode } = this;
    dragDecoy(this.water);
    press([bed, this.cupboard], wrong);
    swipe(bedspread, ['up', 'left', 'right'], () => display(bedspread, 'bedspread2'));
    // Not under it.
    const isOnBed = () => clock.y > bed.y - 80 && overlap(clock, bed);
    answerCalls(clock, bed);
    const wake = () => {
      clock.state.isNotMove = true;
      goTo(clock, headCheckNode, 0);
      clock.moveTo(clock.x + 45, clock.y + 60);
      clock.run(sequence(moveBy(0.3, -45, -60), jumpBy(0.4, 170, -30, 80)));
      this.after(0.3, () => (face.active = true));
      right(bed);
    };
    drag(clock, isOnBed, wake, { tap: almostTap(clock), miss: almost(clock) });
  }
}
