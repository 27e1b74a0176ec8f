import { scaleTo } from '../../engine/actions.ts';
import { decoy, display, drag, level, Node, right, touching } from '../../level/words.ts';

/** The captain asks for his hook, and the answer hangs at the end of the question. */
export class LevelPell8_40 extends level({ role: Node, wrist: Node, ask: Node, text: Node }) {
  openTouch() {
    const { role, wrist, ask } = this;
    decoy(role);
    drag([ask, this.text], touching(ask, role), event => {
      role.add(ask);
      ask.position = role.localPoint(wrist.worldPoint());
      ask.run(scaleTo(0.2, 1.5));
      display(ask, 'hook');
      display(role, 'armed');
      right(event, 1.55);
    });
  }
}
