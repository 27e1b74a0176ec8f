import { decoy, display, dragDecoy, level, Node, right, tap } from '../../level/words.ts';

/** Whatever else lies about: before the car starts, the belt is fastened. */
export class LevelPell8_24 extends level({ role: Node, mobile: Node, axe: Node, money: Node, safety_belt: Node }) {
  openTouch() {
    decoy(this.role);
    dragDecoy(this.mobile, this.axe, this.money);
    tap(this.safety_belt.children[0], event => {
      display(this.safety_belt, 'safety_belt_2');
      display(this.role, 'role_2');
      right(event, 2);
    });
  }
}
