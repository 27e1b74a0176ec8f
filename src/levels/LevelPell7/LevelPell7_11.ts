import { scaleTo } from '../../engine/actions.ts';
import { type Act, almost, decoy, display, drag, goTo, level, Node, onto, right } from '../../level/words.ts';

/** The costume lacks a hook, and the question ends with one. */
export class LevelPell7_11 extends level({ pirate: Node, question: Node, collider: Node }) {
  openTouch() {
    const { pirate, question, collider } = this;
    decoy(pirate);
    const hook: Act = event => {
      pirate.adopt(question);
      goTo(question, { x: collider.x - 2, y: collider.y + 77 });
      question.run(scaleTo(0.2, 1.7));
      display(question, 'hook');
      display(pirate, 'applauded');
      right(event, 2);
    };
    drag(question, onto(pirate), hook, { tap: almost(question) });
  }
}
