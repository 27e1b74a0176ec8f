import { scaleTo } from '../../engine/actions.ts';
import {
  between,
  boxesMeet,
  click,
  display,
  eachFrame,
  level,
  Node,
  right,
  scaled,
  settle,
  startOver,
  whileHeld,
  wrong,
} from '../../level/words.ts';

/** So far the ball rolls in a frame. */
const STEP = 2;

/** The floor around the maze, above the buttons. */
const onTheFloor = between({ xMin: -284, xMax: 284, yMin: -184, yMax: 285 });

/** No way through the maze leads to the flag, but nobody has to go through it. */
export class LevelSorrel16_14 extends level({
  ball: Node,
  flag: Node,
  lineNodeArr: [Node],
  btTop: Node,
  btRight: Node,
  btBottom: Node,
  btLeft: Node,
}) {
  private way?: [x: number, y: number];
  private isFail = false;

  openTouch() {
    const stop = () => (this.way = undefined);
    const steer = (button: Node, ...way: [number, number]) => {
      const start = () => {
        click();
        this.way = way;
      };
      whileHeld(button, start, stop);
    };
    steer(this.btTop, 0, STEP);
    steer(this.btRight, STEP, 0);
    steer(this.btBottom, 0, -STEP);
    steer(this.btLeft, -STEP, 0);
    settle(this.ball);
    eachFrame(() => this.roll());
  }

  private roll() {
    const { ball, flag, way } = this;
    if (!way || this.isFail) return;
    const place = { x: ball.x + way[0], y: ball.y + way[1] };
    if (onTheFloor(place, ball)) ball.position = place;
    if (boxesMeet(ball, flag)) {
      display(ball, 'home');
      ball.run(scaleTo(0.3, 1.4));
      right(flag);
    } else if (this.lineNodeArr.some(wall => boxesMeet(scaled(ball.worldBox, 0.8), wall))) {
      // Whoever still holds the button begins anew, or one press would cost a row of wrong moves.
      this.way = undefined;
      this.isFail = true;
      wrong(ball);
      startOver([ball], 0.3, () => (this.isFail = false));
    }
  }
}
