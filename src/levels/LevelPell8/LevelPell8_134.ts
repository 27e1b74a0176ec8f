import { type Action, call, hide, moveTo, on, sequence } from '../../engine/actions.ts';
import { display, level, Node, overlap, pull, right, tap, undisturbed } from '../../level/words.ts';

/** She hits straight every time, only the holes are in the wrong place. So much the worse for the holes. */
export class LevelPell8_134 extends level({
  ball_pole: Node,
  ball_2: Node,
  ball_1: Node,
  ball_holes: Node,
  golfer: Node,
}) {
  openTouch() {
    const { ball_pole: club, ball_2, ball_1, ball_holes } = this;
    const holes = ball_holes.children;
    const to = (node: Node, y: number): Action => on(node, moveTo(0.2, 0, y));
    const [rest, second, first] = [club.y, ball_2.y, ball_1.y];
    pull(holes, { along: 'x', within: ({ x }) => Math.abs(x) < 152 });
    const judge = call(() => {
      if (!holes.some(hole => overlap(hole.children[0], ball_1.children[0]))) return;
      display(this.golfer, 'golfer_2');
      right(ball_1, 2);
      ball_1.run(hide());
    });
    const shot = undisturbed((_, over) => {
      const swingBack = call(() => club.run(moveTo(0.2, 0, rest)));
      this.node.run(
        sequence(
          to(club, -30),
          swingBack,
          to(ball_2, 117),
          to(ball_1, 200),
          judge,
          to(ball_1, first),
          to(ball_2, second),
          call(over),
        ),
      );
    });
    tap([club, this.golfer, ball_1, ball_2], shot);
  }
}
