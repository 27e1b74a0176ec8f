import { moveBy, sequence } from '../../engine/actions.ts';
import { display, level, listen, Node, right, swipe, tapDecoy } from '../../level/words.ts';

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
    const { carpet, match } = this;
    const unroll = () => {
      display(carpet, 'carpet2');
      match.active = true;
      display(this.fire, 'burning');
      display(this.boy, 'gladBoy');
      display(this.girl, 'gladGirl');
      right(match);
    };
    tapDecoy(this.girl, this.boy, this.bg);
    const rock = () => carpet.run(sequence(moveBy(0.15, 24, 0), moveBy(0.25, -24, 0)));
    swipe(this.checkNode, 'right', unroll, { distance: 50 });
    // Whatever else one tries at it shows which way it rolls.
    listen(this.checkNode, { release: rock });
  }
}
