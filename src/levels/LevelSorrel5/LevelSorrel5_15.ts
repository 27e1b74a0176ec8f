import { minus } from '../../engine/geometry.ts';
import {
  animate,
  bearing,
  display,
  drag,
  inTurn,
  level,
  Node,
  onto,
  press,
  right,
  vanish,
  wrong,
} from '../../level/words.ts';

/** Grandma has run out of wool, and her grandson wears far too much of it. */
export class LevelSorrel5_15 extends level({
  grandma: Node,
  hat: Node,
  boy: Node,
  strand: Node,
  thread: Node,
  pulled: Node,
}) {
  openTouch() {
    const { grandma, hat, boy, strand, thread, pulled } = this;
    press([grandma, hat, boy], wrong);
    this.stretch();
    const knit = () => {
      vanish(thread);
      vanish(strand);
      animate(boy, ['shorter', 'fits'], 0.8);
      display(hat, 'hat2');
      display(grandma, 'glad');
      right(grandma, 2);
    };
    const stretch = () => this.stretch();
    drag(thread, onto(grandma, hat), knit, { by: pulled, moved: stretch, back: 0, miss: inTurn(stretch, wrong) });
  }

  /** The strand reaches from his sweater to the end of the thread, wherever that is. */
  private stretch() {
    const { strand, thread } = this;
    const { x, y } = minus(thread.position, strand.position);
    strand.scaleX = Math.hypot(x, y) / strand.width;
    strand.rotation = bearing(strand.position, thread.position);
  }
}
