import { scaleTo } from '../../engine/actions.ts';
import { type Act, almost, answerCalls, decoy, display, drag, level, Node, overlap, right } from '../../level/words.ts';

/** The captain asks for his hook, and the answer hangs at the end of the question. */
export class LevelPell8_40 extends level({ role: Node, wrist: Node, ask: Node, text: Node }) {
  openTouch() {
    const { role, wrist, ask } = this;
    decoy(role);
    // A hook stands above the arm, and that is where some put it.
    const isHis = () => overlap(ask, role) || overlap(ask, wrist);
    answerCalls(ask, role);
    const arm: Act = event => {
      role.add(ask);
      ask.position = role.localPoint(wrist.worldPoint());
      ask.run(scaleTo(0.2, 1.5));
      display(ask, 'hook');
      display(role, 'armed');
      right(event, 1.55);
    };
    drag(ask, isHis, arm, { tap: almost(ask) });
    drag(this.text, isHis, arm);
  }
}
