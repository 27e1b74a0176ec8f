import { moveBy } from '../../engine/actions.ts';
import { decoy, flick, level, listen, Node, right, wrong } from '../../level/words.ts';

/** The letter sits so tight that only one quick pull brings it out. */
export class LevelPell8_41 extends level({ letter: Node, envelope_2: Node, collider: Node }) {
  openTouch() {
    const { collider, letter } = this;
    decoy(this.envelope_2);
    flick(collider, 'up', 10, event => {
      letter.run(moveBy(1, 0, 250));
      right(event, 2.55);
    });
    listen(collider, { release: wrong });
  }
}
