import { moveTo, sequence, turnTo } from '../../engine/actions.ts';
import { between, display, drag, level, Node, off, right, tapDecoy } from '../../level/words.ts';

/** Without the water the shark is nothing to be afraid of. */
export class LevelSorrel17_68 extends level({ frog: Node, shark: Node, water: Node }) {
  openTouch() {
    const { frog, shark, water } = this;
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
      { along: 'y', within: between({ yMax: water.y + 120 }), back: 'never' },
    );
  }
}
