import { scaleTo } from '../../engine/actions.ts';
import {
  type Act,
  almost,
  decoy,
  display,
  drag,
  goHome,
  level,
  Node,
  onto,
  press,
  right,
  stayAt,
  wrong,
} from '../../level/words.ts';

/** The lift goes nowhere by itself. But the floor's number stands in the prompt, and can be brought to the lift. */
export class LevelPell4_6 extends level({
  elevator: Node,
  collider_1: Node,
  collider_2: Node,
  guest: Node,
  /** The words beside the number. */
  nextTo: [Node],
}) {
  openTouch() {
    const { elevator, collider_1: number, collider_2: floor, guest, nextTo } = this;
    decoy(elevator);
    press(guest, wrong);
    const arrive: Act = event => {
      for (const word of nextTo) goHome(word, 0);
      stayAt(number, floor);
      number.run(scaleTo(0.2, 1.3));
      number.color = '#ffc83d';
      display(elevator, 'arrived');
      display(guest, 'glad');
      right(event, 2);
    };
    drag([number, ...nextTo], onto(elevator), arrive, { tap: almost(number) });
  }
}
