import { call, jumpTo, moveBy, sequence, turnBy } from '../../engine/actions.ts';
import { type Act, forAWhile, level, Node, right, solved, tap, tilt, wrong } from '../../level/words.ts';

/** Without a club the ball only rolls against the first step. On a phone that lies on its side, it falls to the hole. */
export class LevelPell5_139 extends level({ scenario: Node, ball: Node }) {
  openTouch() {
    const { ball } = this;
    const rollBack: Act = event => {
      const missed = call(() => wrong(event));
      forAWhile(1.1, [ball], () => {
        ball.run(turnBy(0.5, 140));
        ball.run(sequence(moveBy(0.5, 70, 0), moveBy(0.5, -70, 0), missed));
      });
    };
    tap(this.scenario, rollBack);
    tilt(
      ({ x }) => x > 0.8,
      () => {
        solved();
        const jumps = [jumpTo(0.5, -130, 145, 50), jumpTo(0.5, 5, 230, 50), jumpTo(0.5, 161, 138, 90)];
        ball.run(
          sequence(
            ...jumps,
            call(() => right(ball)),
          ),
        );
      },
    );
  }
}
