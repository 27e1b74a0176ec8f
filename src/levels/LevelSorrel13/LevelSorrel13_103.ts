import { moveBy, sequence } from '../../engine/actions.ts';
import { display, goTo, level, listen, Node, right, swipe, tapDecoy } from '../../level/words.ts';

/** The match lies in the rolled rug. */
export class LevelSorrel13_103 extends level({
  girl: Node,
  boy: Node,
  bg: Node,
  carpet: Node,
  fire: Node,
  match: Node,
  checkNode: Node,
}) {
  openTouch() {
    const { carpet, fire, match } = this;
    const unroll = () => {
      display(carpet, 'carpet2');
      match.active = true;
      right(match);
      // First one sees where it was, then what it is good for.
      this.after(0.4, () => goTo(match, { x: fire.x, y: fire.y - 50 }, 0.3));
      this.after(0.7, () => {
        match.active = false;
        display(fire, 'burning');
        display(this.boy, 'gladBoy');
        display(this.girl, 'gladGirl');
      });
    };
    tapDecoy(this.girl, this.boy, this.bg);
    const rock = () => carpet.run(sequence(moveBy(0.15, 24, 0), moveBy(0.25, -24, 0)));
    swipe(this.checkNode, 'right', unroll, { distance: 50 });
    // Whatever else one tries at it shows which way it rolls.
    listen(this.checkNode, { release: rock });
  }
}
