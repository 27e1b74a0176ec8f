import { moveTo, sequence, turnTo } from '../../engine/actions.ts';
import { between, display, drag, halfRight, level, Node, off, right, tapDecoy, wrong } from '../../level/words.ts';

/** Without the water the shark is nothing to be afraid of. */
export class LevelSorrel17_68 extends level({ frog: Node, shark: Node, water: Node }) {
  openTouch() {
    const { frog, shark, water } = this;
    const { y } = water;
    tapDecoy(shark, frog);
    drag(
      water,
      off(shark),
      () => {
        right(this.node);
        display(frog, 'saved');
        display(shark, 'stranded');
        shark.run(sequence(turnTo(0.2, 90), moveTo(1, shark.x, -(this.node.height / 2 + shark.height))));
      },
      {
        along: 'y',
        within: between({ yMax: y + 120 }),
        back: 'never',
        // Who has let half of it out is on the right way.
        miss: event => (water.y < y ? halfRight : wrong)(event),
      },
    );
  }
}
