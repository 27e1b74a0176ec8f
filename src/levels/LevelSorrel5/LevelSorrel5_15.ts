import {
  animate,
  display,
  drag,
  inTurn,
  isOn,
  level,
  Node,
  onto,
  press,
  right,
  stretchTo,
  vanish,
  wrong,
} from '../../level/words.ts';

/** Grandma has run out of wool, and her grandson wears far too much of it. */
export class LevelSorrel5_15 extends level({
  hers: Node,
  grandma: Node,
  hat: Node,
  boy: Node,
  strand: Node,
  thread: Node,
  pulled: Node,
}) {
  openTouch() {
    const { hers, grandma, hat, boy, strand, thread, pulled } = this;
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
    press(boy, event => (isOn(event, hers) ? knit() : wrong(event)));
    drag(thread, onto(hers), knit, {
      by: pulled,
      moved: stretch,
      back: 0,
      miss: inTurn(stretch, wrong),
    });
  }
}
