import { call, sequence, turnBy } from '../../engine/actions.ts';
import { decoy, display, level, Node, right, solved, tap } from '../../level/words.ts';

/** Three people stand on their hands. The word for luck has hung upside down since New Year. */
export class LevelPell8_136 extends level({ role_1: Node, role_2: Node, role_3: Node, text: Node }) {
  openTouch() {
    const { text } = this;
    const people = [this.role_1, this.role_2, this.role_3];
    decoy(...people);
    const upright = call(() => {
      for (const [index, person] of people.entries()) display(person, `glad_${index + 1}`);
      right(text, 1.5);
    });
    tap(text, () => {
      solved();
      text.run(sequence(turnBy(1, 180), upright));
    });
  }
}
