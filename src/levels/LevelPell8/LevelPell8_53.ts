import { easeIn, moveBy, moveTo } from '../../engine/actions.ts';
import {
  between,
  display,
  level,
  listen,
  lost,
  Node,
  nothing,
  once,
  onPurpose,
  overlap,
  right,
  tap,
  wield,
} from '../../level/words.ts';

/** The vase hangs by a thread. Nobody can catch it, but the column can come up to meet it. */
export class LevelPell8_53 extends level({ line: Node, desk: Node, bottle: Node, king: Node }) {
  hasMoreOpportunitiesPlay = false;

  openTouch() {
    const { line, desk, bottle, king } = this;
    const [foot, near] = bottle.children;
    /** How far the vase hangs above the column. */
    const gap = () => foot.worldBox.y - desk.worldBox.y - desk.worldBox.height;
    const fall = once(event => {
      desk.state.isNotMove = true;
      display(line, 'torn');
      bottle.run(moveTo(0.5, desk.x, bottle.y - gap(), easeIn));
      this.after(0.5, () => {
        display(bottle, 'bottle_2');
        display(king, 'aghast');
        lost(event);
      });
    });
    tap([bottle, line], fall);

    const meet = (event: Parameters<typeof fall>[0]) => {
      if (!overlap(near, desk)) return;
      desk.run(moveBy(0.1, 0, gap()));
      display(king, 'relieved');
      right(event, 1.55);
    };
    // One can take hold of the whole column.
    listen(desk.children[0], { start: nothing, move: nothing, release: nothing }, { shared: true });
    wield(desk, meet, { along: 'y', within: between({ yMin: desk.y }), back: 'never', miss: onPurpose(fall) });
  }
}
