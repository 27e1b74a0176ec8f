import { call, fadeOut, moveBy, moveTo, sequence, turnTo } from '../../engine/actions.ts';
import {
  type Act,
  decoy,
  display,
  goTo,
  level,
  listen,
  Node,
  once,
  right,
  solved,
  swipe,
  type TouchEvent,
  tap,
  unlisten,
  went,
} from '../../level/words.ts';

/** So many pushes take him far enough. */
const ENOUGH = 4;

/** The chair rolls no further than to the edge of the picture. */
const FAR = 165;

/** His chair has wheels to push it away from the screen. Or a paper plane makes him look up. */
export class LevelSorrel5_155 extends level({
  boy: Node,
  paper: Node,
  table: Node,
  chair: [Node],
  headNode: Node,
}) {
  openTouch() {
    const { boy, paper } = this;
    decoy(this.table, boy);
    let pushes = 0;
    const push = (event: TouchEvent, times = 1) => {
      const more = Math.min(times, ENOUGH - pushes);
      pushes += more;
      boy.run(moveBy(0.1, 30 * more, 0));
      if (pushes < ENOUGH) return;
      display(boy, 'boy2');
      right(event);
    };
    tap(this.chair, event => push(event));
    // Pulled, it goes as far as the finger.
    const roll: Act = event => {
      const way = went(event, 'right');
      if (way > 20) push(event, Math.ceil(way / 30));
    };
    for (const part of [boy, ...this.chair]) listen(part, { release: roll });
    const fold = call(() => {
      unlisten(paper, 'release');
      display(paper, 'paper2');
      swipe(paper, 'down', () => this.land());
    });
    swipe(
      paper,
      'up',
      once(() => paper.run(sequence(moveBy(0.6, 0, 300), fold))),
    );
  }

  private land() {
    const { boy, paper, headNode } = this;
    const lookUp = call(() => {
      right(headNode, 1.6);
      display(boy, 'boy2');
      boy.run(moveTo(0.3, Math.min(boy.x + 150, FAR), boy.y));
    });
    solved();
    goTo(paper, headNode, 0.5);
    paper.run(sequence(turnTo(0.5, 1080), fadeOut(0.2), lookUp));
  }
}
