import { call, jumpBy, jumpTo, place, sequence, wait } from '../../engine/actions.ts';
import { type Act, drag, goTo, level, listen, Node, overlap, right, tap, wrong, wrongTap } from '../../level/words.ts';

/** From here on there is only air in front of the ball. */
const BRINK = 0;

/** "Jump over this level": the words go in front of the ball, and then it does. */
export class LevelSorrel13_16 extends level({ titleRight: Node, ball: Node, ahead: Node, way: Node, flagSpr: Node }) {
  openTouch() {
    const { titleRight, ball, ahead, way, flagSpr } = this;
    const home = ball.position;
    let isAhead = false;
    const lieAhead = () => isAhead && goTo(titleRight, ahead, 0);

    drag(
      titleRight,
      () => overlap(titleRight, way),
      () => {
        isAhead = true;
        if (!ball.running()) lieAhead();
      },
      {
        tap: event => isAhead || wrongTap(event),
        miss: () => {
          isAhead = false;
        },
        shared: true,
      },
    );

    const hop: Act = () => {
      if (ball.running()) return;
      if (isAhead) {
        ball.run(jumpTo(0.7, flagSpr.x, home.y, 170));
        right(titleRight);
      } else if (ball.x <= BRINK) ball.run(sequence(jumpBy(0.5, 100, 0, 70), call(lieAhead)));
      else {
        const splash = call(() => wrong(ball));
        ball.run(sequence(jumpBy(0.5, 100, -190, 140), splash, wait(0.5), place(home.x, home.y), call(lieAhead)));
      }
    };
    tap(this.node, hop, { still: true });

    // Neither ball nor flag can be carried across; but once the words lie there, whoever pulls the ball over them is right.
    const pulled: Act = event => event.touch.isTap || (isAhead ? hop(event) : wrong(event));
    for (const thing of [ball, flagSpr]) listen(thing, { release: pulled }, { shared: true });
  }
}
