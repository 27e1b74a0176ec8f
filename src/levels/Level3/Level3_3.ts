import { distance } from '../../engine/geometry.ts';
import { type Act, click, display, inTurn, level, listen, Node, right, stir, tap, wrong } from '../../level/words.ts';

/** Two piggy banks are alike on this side, and not on the other. */
export class Level3_3 extends level({ pigArray: [Node], circleArray: [Node] }) {
  openTouch() {
    const { pigArray, circleArray } = this;
    const turned = new Set<Node>();
    for (const pig of pigArray) {
      const turnRound: Act = ({ touch }) => {
        if (distance(touch.start, touch.location) <= 50) return;
        turned.add(pig);
        display(pig, pig.name);
      };
      listen(pig, { release: turnRound });
    }
    const judge = inTurn(click, event => {
      if (turned.size < pigArray.length) {
        stir(event.current);
        return wrong(event);
      }
      for (const circle of circleArray) circle.active = true;
      right(event);
    });
    tap(pigArray, judge, { at: 'end', still: true });
  }
}
