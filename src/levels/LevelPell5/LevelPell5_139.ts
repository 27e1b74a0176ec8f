import { call, jumpTo, moveBy, sequence, turnBy } from '../../engine/actions.ts';
import { level, Node, right, solved, tap, tilt, undisturbed, wrong } from '../../level/words.ts';

/** Without a club the ball only rolls against the first step. On a phone that lies on its side, it falls to the hole. */
export class LevelPell5_139 extends level({ scenario: Node, ball: Node }) {
  openTouch() {
    const { ball } = this;
    const rollBack = undisturbed((event, over) => {
      const missed = call(() => {
        wrong(event);
        over();
      });
      ball.run(turnBy(0.5, 140));
      ball.run(sequence(moveBy(0.5, 70, 0), moveBy(0.5, -70, 0), missed));
    });
    tap(this.scenario, rollBack);
    tilt(
      ({ x }) => x > 0.8,
      () => {
        solved();
        ball.stop();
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
