import { moveBy, sequence } from '../../engine/actions.ts';
import { click, display, inTurn, level, Node, right, swipe, tapDecoy, wrong } from '../../level/words.ts';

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
    // A tap doesn't open it, but shows which way it rolls.
    const rock = () => carpet.run(sequence(moveBy(0.15, 24, 0), moveBy(0.25, -24, 0)), 'rock');
    swipe(this.checkNode, 'right', unroll, { distance: 50, tap: inTurn(click, wrong, rock) });
  }
}
