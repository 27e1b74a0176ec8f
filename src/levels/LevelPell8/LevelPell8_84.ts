import { turnTo } from '../../engine/actions.ts';
import { display, fill, level, Node, right, wrong } from '../../level/words.ts';

/** Between 3 and 4 there is one number that three pencils can write: π. */
export class LevelPell8_84 extends level({ desk: Node, pencil_1: Node, pencil_2: Node, pencil_3: Node }) {
  openTouch() {
    const legs = [this.pencil_2, this.pencil_3];
    const tilts = new Map(legs.map(leg => [leg, leg.rotation]));
    const write = () => {
      display(this.desk, 'desk_2');
      right(this.pencil_1, 1.55);
    };
    const [one, other] = this.pencil_1.children;
    fill(legs, [one, other], write, {
      home: 'start',
      glide: 0.5,
      placed: ({ current: leg }) => leg.run(turnTo(0.5, 90)),
      miss: event => {
        const { current: leg } = event;
        // Caught on its way, it is still turning upright.
        leg.stop();
        leg.rotation = tilts.get(leg)!;
        wrong(event);
      },
    });
  }
}
