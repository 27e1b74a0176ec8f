import { moveBy, turnBy } from '../../engine/actions.ts';
import {
  type Act,
  display,
  level,
  listen,
  Node,
  OneFinger,
  right,
  swing,
  whilePlaying,
  wrong,
} from '../../level/words.ts';

/** Three times four times five is not twelve. But a shot turns a × into a +. */
export class LevelPell8_80 extends level({
  add_1: Node,
  add_2: Node,
  ball: Node,
  cannonParent: Node,
  gunner: Node,
}) {
  openTouch() {
    const { add_1, add_2, ball, cannonParent: cannon } = this;
    const isPlus = (sign: Node) => (sign.rotation / 45) % 2 === 1;
    const muzzle = ball.position;
    let angle = 0;
    let before = 0;
    let flying = false;

    const aim: Act = ({ touch }) => {
      const step = swing(cannon.worldPoint(), touch.previous, touch.location);
      if (angle + step < -90 || angle + step > 40) return;
      angle += step;
      cannon.rotation += step;
    };
    const inSight = () => {
      if (angle > -60 && angle < -50) return add_1;
      if (angle > -40 && angle < -30) return add_2;
    };
    const shoot: Act = event => {
      if (flying) return;
      flying = true;
      let hit: Node | undefined;
      ball.run(moveBy(0.5, 1000, 0));
      this.after(0.1, () => {
        hit = inSight();
        hit?.run(turnBy(0.3, 405));
      });
      this.after(0.5, () => {
        flying = false;
        ball.stop();
        ball.position = muzzle;
        if (isPlus(add_1) && isPlus(add_2)) {
          display(this.gunner, 'gunner_2');
          right(event, 2);
        } else if (!hit) wrong(event);
      });
    };
    const start = () => {
      before = cannon.rotation;
    };
    const release: Act = event => cannon.rotation === before && shoot(event);
    listen(cannon, new OneFinger().only({ start, move: whilePlaying(aim), release: whilePlaying(release) }));
  }
}
