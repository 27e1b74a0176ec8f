import { call, moveBy, moveTo, sequence } from '../../engine/actions.ts';
import {
  type Act,
  between,
  carrying,
  decoy,
  display,
  level,
  listen,
  Node,
  once,
  right,
  type TouchEvent,
} from '../../level/words.ts';

/** The gate is locked; but the girl's hair is long enough, once somebody pulls it down. */
export class LevelPell8_12 extends level({ house: Node, boy: Node, hair: Node, collider: Node }) {
  openTouch() {
    const { boy, hair, house, collider } = this;
    decoy(boy, house);
    const climb = once((event: TouchEvent) => {
      right(event, 2);
      // So the bow hangs below his feet, not behind them.
      hair.run(moveTo(0.5, hair.x, -345));
      const grasp = call(() => display(boy, 'climbing'));
      boy.run(sequence(moveTo(0.5, -18, boy.y), grasp, moveBy(1.2, 0, 110)));
    });
    const pulledTo =
      (y: number): Act =>
      event =>
        hair.y < y && climb(event);
    const move = carrying([hair], {
      along: 'y',
      within: between({ yMin: -300, yMax: -20 }),
      moved: pulledTo(-290),
    });
    // Who lets go of it almost at its end takes it for let down.
    for (const braid of [hair, collider]) listen(braid, { move, release: pulledTo(-250) });
  }
}
