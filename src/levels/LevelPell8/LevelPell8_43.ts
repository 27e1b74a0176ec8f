import { type Act, decoy, display, drag, goTo, level, Node, nothing, off, right } from '../../level/words.ts';

/** No magic word helps: the rabbit sits under the hat, as it always does. */
export class LevelPell8_43 extends level({ role: Node, rabbit: Node, hat: Node }) {
  openTouch() {
    const { role, hat } = this;
    decoy(role);
    const reveal: Act = event => {
      display(role, 'proud');
      right(event, 1.55);
    };
    // Whoever points at the hat has said where the rabbit is.
    const lift: Act = event => {
      goTo(hat, { x: hat.x, y: hat.y + 150 }, 0.4);
      reveal(event);
    };
    drag(hat, off(this.rabbit), reveal, { tap: lift, miss: nothing });
  }
}
