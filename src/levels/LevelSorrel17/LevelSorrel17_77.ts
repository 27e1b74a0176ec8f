import { fadeOut, hide, sequence, turnTo, wait } from '../../engine/actions.ts';
import {
  type Act,
  goHome,
  isTurned,
  level,
  listen,
  Node,
  nothing,
  OneFinger,
  right,
  settle,
  solved,
  tap,
  turn,
  wrong,
} from '../../level/words.ts';
import { twist } from './twist.ts';

/** There is always one more rabbit in the hat, and an 8 that lies down says how many that are. */
export class LevelSorrel17_77 extends level({
  answers: Node,
  btArr: [Node],
  copies: [Node],
  endless: Node,
  hat: Node,
  rabbit: Node,
}) {
  openTouch() {
    const { btArr, endless } = this;
    const [one, eight, ...others] = btArr;
    const digit = eight.children[0];
    const isInfinite = () => isTurned(digit, [245, 290], [70, 210]);
    const fillStage = () => {
      endless.active = true;
      digit.run(turnTo(0.2, 90));
      // The tick leaves time to read what it says now.
      solved();
      this.after(0.6, () => right(eight));
    };
    turn(digit, nothing, { shared: true });
    // Two fingers that twist it land on its neighbours.
    const release: Act = () => isInfinite() && fillStage();
    twist(digit, nothing, { by: this.answers, release });
    tap([one, ...others], wrong, { at: 'release' });
    tap(eight, event => (isInfinite() ? fillStage() : wrong(event)), { at: 'release' });
    this.conjure();
  }

  /** Whoever takes the rabbit out of the hat finds the next one in it. */
  private conjure() {
    const { copies, hat, rabbit } = this;
    let taken = copies[0];
    settle(rabbit);
    listen(
      rabbit,
      new OneFinger().only({
        start: () => {
          copies.push((taken = copies.shift()!));
          taken.stop();
          taken.active = true;
          taken.opacity = 255;
          taken.moveTo(0, 0);
          rabbit.stop();
          rabbit.opacity = 0;
          rabbit.position = hat.position;
        },
        move: ({ touch: { delta } }) => taken.moveTo(taken.x + delta.x, taken.y + delta.y),
        release: ({ touch }) => {
          rabbit.opacity = 255;
          goHome(rabbit, touch.isTap ? 0 : 0.2);
          taken.run(sequence(wait(0.6), fadeOut(0.35), hide()));
        },
      }),
    );
  }
}
