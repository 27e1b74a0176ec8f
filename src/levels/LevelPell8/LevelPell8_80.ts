import { moveBy, turnBy } from '../../engine/actions.ts';
import {
  type Act,
  almost,
  decoy,
  display,
  isTurned,
  joinFingers,
  level,
  Node,
  nothing,
  onPurpose,
  right,
  solved,
  turn,
  wrong,
} from '../../level/words.ts';

/** Three times four times five is not twelve. But a shot turns a × into a +. */
export class LevelPell8_80 extends level({
  add_1: Node,
  add_2: Node,
  equation: Node,
  ball: Node,
  smoke: Node,
  cannonParent: Node,
  gunner: Node,
}) {
  openTouch() {
    const { add_1, add_2, ball, smoke, cannonParent: cannon } = this;
    const signs = [add_1, add_2];
    const isPlus = (sign: Node) => Math.round(sign.rotation / 45) % 2 !== 0;
    const muzzle = ball.position;
    decoy(this.equation);
    const solve: Act = event => {
      display(this.gunner, 'gunner_2');
      right(event, 2);
    };
    let before = 0;
    let flying = false;

    const inSight = () => {
      // The nearer sign looks broader from the cannon.
      if (isTurned(cannon, [47, 64])) return add_1;
      if (isTurned(cannon, [30, 40])) return add_2;
    };
    const shoot = onPurpose(event => {
      if (flying) return;
      flying = true;
      smoke.active = true;
      let hit: Node | undefined;
      ball.run(moveBy(0.5, 1000, 0));
      this.after(0.1, () => {
        hit = inSight();
        hit?.run(turnBy(0.3, 405));
        if (signs.every(sign => isPlus(sign) !== (sign === hit))) solved();
      });
      this.after(0.5, () => {
        flying = false;
        smoke.active = false;
        ball.stop();
        ball.position = muzzle;
        if (signs.every(isPlus)) solve(event);
        else if (!hit) wrong(event);
      });
    });
    const release: Act = event => {
      if (cannon.rotation === before) shoot(event);
      before = cannon.rotation;
    };
    turn(cannon, nothing, { within: [320, 90], release });

    // A finger can turn a sign as well, and so can two.
    const letGo: Act = event => {
      const sign = event.current;
      sign.rotation = 45 * Math.round(sign.rotation / 45);
      if (signs.every(isPlus)) solve(event);
      else if (!isPlus(sign)) almost(sign)(event);
    };
    for (const sign of signs) turn(sign, joinFingers, { release: letGo });
  }
}
