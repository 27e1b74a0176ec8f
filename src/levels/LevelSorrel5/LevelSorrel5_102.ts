import { blink, repeat, sequence, wait } from '../../engine/actions.ts';
import { type Act, display, level, listen, Node, press, pull, right, spread, tap, wrong } from '../../level/words.ts';

/** A house is too heavy for one finger. Somebody lives in it, too: two fingers open her curtain. */
export class LevelSorrel5_102 extends level({
  box: Node,
  home: Node,
  people: Node,
  curtain: Node,
  curtainCheckNode: Node,
}) {
  openTouch() {
    const { home, people, curtain } = this;
    tap(this.box, right, { at: 'release', still: false });
    press(home, wrong);
    pull(home, { fingers: 2 });
    // Of two hands on the house one may lie on her window; only when they part, they mean the curtain.
    const part: Act = event => {
      const [one, other] = event.touches.map(({ start, location }) => location.x - start.x);
      if (one * other < 0) event.stop();
    };
    listen(curtain, { move: part }, { shared: true });
    tap(curtain, wrong, { at: 'release', still: true });
    const open = () => {
      display(curtain, 'curtain2');
      people.run(repeat(sequence(blink(1, 3), wait(4))));
    };
    spread(this.curtainCheckNode, open, { distance: 130, travel: 0, along: 'x', shared: true });
  }
}
