import { call, moveTo, sequence, wait } from '../../engine/actions.ts';
import { Sprite } from '../../engine/sprite.ts';
import {
  type Act,
  display,
  drag,
  inArea,
  isOn,
  level,
  Node,
  nothing,
  right,
  solved,
  tap,
  wrong,
} from '../../level/words.ts';

/** A helicopter flies to and fro; only right above the child does it let down its ladder. */
export class LevelSorrel17_17 extends level({ airplane: Node, boy: Node, sea: Node, shark: Node }) {
  openTouch() {
    const { airplane, boy, sea, shark } = this;
    const isAboveBoy = () => airplane.x >= 70 && airplane.x <= 202;
    tap([sea, shark], wrong, { at: 'release' });
    const rescue = () => {
      airplane.state.isNotMove = true;
      right(airplane);
      this.letDownLadder();
      const climb = call(() => display(boy, 'saved'));
      boy.run(sequence(wait(0.5), climb, moveTo(0.4, airplane.x, -70)));
      display(shark, 'hungry');
    };
    drag(airplane, isAboveBoy, rescue, { along: 'x', within: inArea, back: 'never', miss: nothing });
    // He can't fly; but whoever wants to lift him up there is met halfway.
    const lift: Act = event => {
      if (!isOn(event, airplane)) return wrong(event);
      solved();
      airplane.run(sequence(moveTo(0.4, boy.x, airplane.y), call(rescue)));
    };
    tap(boy, lift, { at: 'release' });
  }

  /** The picture shows more and more of what hangs below. */
  private letDownLadder() {
    const ladder = this.airplane.get(Sprite)!;
    this.every(0.02, () => {
      ladder.fillStart = Math.max(0, ladder.fillStart - 0.02);
    });
  }
}
