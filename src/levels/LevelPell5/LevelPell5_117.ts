import { click, display, inTurn, level, Node, pan, right, tap, wrongTap } from '../../level/words.ts';

/** Two of them pull one way, and somebody beyond the edge holds the rope alone. */
export class LevelPell5_117 extends level({ role: Node }) {
  openTouch() {
    const [first, strongest, last] = this.role.children;
    pan(this.role, { within: ({ x }) => Math.abs(x) <= 200 });
    tap([first, last], wrongTap, { at: 'end', shared: true });
    tap(
      strongest,
      inTurn(click, event => {
        right(event, 2);
        display(this.role, 'slack');
        display(first, 'fallen_1');
        display(last, 'fallen_3');
        display(strongest, 'winner');
      }),
      { at: 'end', shared: true },
    );
  }
}
