import { call, hide, sequence, show, turnBy } from '../../engine/actions.ts';
import { decoy, display, goTo, level, Node, right, tap, undisturbed, wrong } from '../../level/words.ts';

/** Two calls and one ambulance; but it says on its side that one can be added. */
export class LevelPell8_50 extends level({ car_1: Node, car_2: Node, house_1: Node, house_2: Node }) {
  openTouch() {
    const { car_1, car_2, house_1, house_2 } = this;
    const wiggle = [30, -30, -30, 30, 30, -30, -30, 30].map(degrees => turnBy(0.1, degrees));
    const streetAt = ({ x, y }: Node) => ({ x, y: y - 80 });
    /** Whoever is left out complains. */
    const complain = undisturbed((event, over) => {
      const [mark] = (event.current === house_1 ? house_2 : house_1).children;
      mark.run(sequence(show(), ...wiggle, hide(), call(over)));
      wrong(event);
    });
    tap([house_1, house_2], complain);
    decoy(car_2);
    tap(car_2.children[0], event => {
      goTo(car_2, streetAt(house_2), 1);
      goTo(car_1, streetAt(house_1), 1);
      display(house_1, 'saved_1');
      display(house_2, 'saved_2');
      right(event, 2);
    });
  }
}
