import { fadeIn, moveBy, together } from '../../engine/actions.ts';
import {
  display,
  displayFor,
  drag,
  goHome,
  level,
  Node,
  onto,
  right,
  takenOff,
  tapDecoy,
  vanish,
} from '../../level/words.ts';

/** He eats less, he drinks less, and all the time the river is in his waders. */
export class LevelSorrel5_43 extends level({
  body: Node,
  head: Node,
  trousers: Node,
  hamburger: Node,
  milk: Node,
  water: Node,
  textLabel: Node,
}) {
  openTouch() {
    const { body, head, trousers, textLabel } = this;
    tapDecoy(body, head);
    const undress = () => {
      textLabel.run(together(fadeIn(0.6), moveBy(0.6, 0, 100)));
      vanish(trousers, 0.2);
      display(head, 'head3');
      display(body, 'dry');
      right(body);
    };
    drag(trousers, takenOff, undress);
    drag([this.hamburger, this.milk, this.water], onto(body, head), ({ current: food }) => {
      goHome(food);
      displayFor(0.7, head, 'head2');
    });
  }
}
