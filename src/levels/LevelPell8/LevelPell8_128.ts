import { decoy, display, level, Node, right, tap } from '../../level/words.ts';

/** There is no water on the whole roof, except for what a grown man still carries in his pocket. */
export class LevelPell8_128 extends level({ role: Node, flower: Node, urine: Node, collider: Node }) {
  openTouch() {
    const { role, flower, urine: jet } = this;
    decoy(flower, role);
    tap(this.collider, event => {
      jet.active = true;
      display(role, 'role2');
      display(flower, 'flower_2');
      right(event, 2);
    });
  }
}
