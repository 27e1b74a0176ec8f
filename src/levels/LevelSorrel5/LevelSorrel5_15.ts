import {
  animate,
  display,
  drag,
  inTurn,
  level,
  Node,
  onto,
  press,
  right,
  stretchTo,
  swipe,
  vanish,
  wrong,
} from '../../level/words.ts';

/** Grandma has run out of wool, and her grandson wears far too much of it. */
export class LevelSorrel5_15 extends level({
  seat: Node,
  grandma: Node,
  hat: Node,
  boy: Node,
  strand: Node,
  thread: Node,
  pulled: Node,
}) {
  openTouch() {
    const { grandma, hat, boy, strand, thread, pulled } = this;
    press([grandma, hat], wrong);
    // The strand reaches from his sweater to the end of the thread, wherever that is.
    const stretch = () => stretchTo(strand, thread);
    stretch();
    const knit = () => {
      vanish(thread);
      vanish(strand);
      animate(boy, ['shorter', 'fits'], 0.8);
      display(hat, 'hat2');
      display(grandma, 'glad');
      right(grandma, 2);
    };
    // He may bring her the whole sweater.
    swipe(boy, 'left', knit);
    drag(thread, onto(grandma, hat, this.seat), knit, {
      by: pulled,
      moved: stretch,
      back: 0,
      miss: inTurn(stretch, wrong),
    });
  }
}
