import { fadeOut, hide, sequence, wait } from '../../engine/actions.ts';
import {
  display,
  drag,
  dragDecoy,
  goHome,
  inJest,
  level,
  Node,
  onto,
  press,
  right,
  vanish,
  wrong,
} from '../../level/words.ts';

/** He is a present himself, and his knot won't open. The scissors that cut it take two fingers. */
export class LevelSorrel7_128 extends level({
  man: Node,
  girl: Node,
  hair: Node,
  scissors: Node,
  cross: Node,
  book: Node,
  clothes1: Node,
  clothes2: Node,
  blood: Node,
  bubble: Node,
}) {
  openTouch() {
    const { man, girl, hair, scissors, clothes1: hat, clothes2: hatOnHer } = this;
    dragDecoy(this.cross, this.book);
    press([man, girl], wrong);
    const cuts = () => onto(...(hair.state.isNotMove ? [man] : [hair, man]))(scissors);
    drag(scissors, cuts, (_, cut) => (cut === hair ? vanish(hair) : this.unwrap()), { fingers: 2 });
    drag(hat, inJest(onto(girl)), event => {
      hat.active = false;
      hatOnHer.active = true;
      hatOnHer.run(sequence(wait(0.6), fadeOut(0.8), hide()));
      wrong(event);
    });
  }

  private unwrap() {
    const { man, scissors, blood: confetti, bubble } = this;
    goHome(scissors);
    display(man, 'open');
    confetti.active = bubble.active = true;
    right(man, 2.4);
  }
}
