import { moveBy } from '../../engine/actions.ts';
import { between, decoy, flick, goHome, level, Node, progress, right, wield } from '../../level/words.ts';

/** The letter sits so tight that only one quick pull brings it out. */
export class LevelPell8_41 extends level({ letter: Node, envelope_2: Node, collider: Node }) {
  openTouch() {
    const { collider, letter } = this;
    decoy(this.envelope_2);
    flick(collider, 'up', 10, event => {
      goHome(collider, 0.2);
      letter.run(moveBy(1, 0, 250));
      right(event, 2.55);
    });
    // Pulled slowly, it comes a little way and slips back.
    const slack = between({ yMin: collider.y, yMax: collider.y + 40 });
    wield(collider, progress, { along: 'y', within: slack, back: 0.2 });
  }
}
