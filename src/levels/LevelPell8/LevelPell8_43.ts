import { type Act, decoy, display, drag, level, Node, off, right } from '../../level/words.ts';

/** No magic word helps: the rabbit sits under the hat, as it always does. */
export class LevelPell8_43 extends level({ role: Node, rabbit: Node, hat: Node }) {
  openTouch() {
    const { role } = this;
    decoy(role);
    const reveal: Act = event => {
      display(role, 'proud');
      right(event, 1.55);
    };
    drag(this.hat, off(this.rabbit), reveal);
  }
}
