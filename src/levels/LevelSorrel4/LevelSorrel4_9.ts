import { call, fadeOut, moveTo, scaleTo, sequence, together } from '../../engine/actions.ts';
import { distance } from '../../engine/geometry.ts';
import {
  animate,
  click,
  display,
  drag,
  inSight,
  level,
  loose,
  Node,
  press,
  right,
  whollyInArea,
  wrong,
} from '../../level/words.ts';

/** So near the two others have to be to the red one. */
const REACH = { purple: 146, yellow: 152 };

/** Their ranks are only written on them. When all three are together, the red one swallows the others. */
export class LevelSorrel4_9 extends level({ girl: Node, shirt: Node, ballArray: [Node] }) {
  openTouch() {
    const { ballArray } = this;
    const [red, purple, yellow] = ballArray;
    press(this.girl, wrong);
    loose(this.shirt, inSight);
    const near = () => [distance(red, purple) <= REACH.purple, distance(red, yellow) <= REACH.yellow];
    const swallow = () => {
      animate(red, ['red2', 'red3'], 0.1, { wrapMode: 'loop' });
      this.eatAction(purple, () => this.eatAction(yellow, () => display(red, 'red1')));
      click();
      right(red, 1.8);
    };
    drag(ballArray, () => near().every(Boolean), swallow, {
      within: whollyInArea(),
      back: 'never',
      // Whoever comes near makes its mouth water, for all to see.
      miss: () => {
        red.place = -1;
        display(red, near().some(Boolean) ? 'red2' : 'red1');
      },
      forEver: false,
    });
  }

  private eatAction(ball: Node, eaten: () => void) {
    const { x, y } = this.ballArray[0];
    ball.place = -1;
    ball.run(sequence(together(scaleTo(0.3, 0.1), moveTo(0.5, x - 30, y)), fadeOut(0.1), call(eaten)));
  }
}
