import type { Touch } from '../../engine/touches.ts';
import {
  type Act,
  animate,
  display,
  drag,
  dragDecoy,
  goHome,
  inJest,
  level,
  listen,
  Node,
  onto,
  right,
  tap,
  wrong,
} from '../../level/words.ts';

/** A portrait that two mice have pulled out of shape. It goes back like any picture: between two fingers. */
export class LevelSorrel5_129 extends level({
  girl: Node,
  girlCheckNode: Node,
  dog: Node,
  dumbbells: Node,
  pill: Node,
}) {
  openTouch() {
    const { girl, dog } = this;
    dragDecoy(this.dumbbells, this.pill);
    drag(dog, inJest(onto(girl)), () => {
      animate(girl, ['girl2', 'girl3', 'girl1'], 0.6);
      wrong(girl);
      goHome(dog, 0);
    });
    const way = ({ location, start }: Touch) => location.x - start.x;
    const push: Act = ({ touches: [one, other] }) => {
      if (!other || Math.abs(way(one) - way(other)) <= 50) return;
      display(girl, 'girl4');
      right(girl);
    };
    listen(this.girlCheckNode, { move: push }, { fingers: 2 });
    tap(girl, wrong, { still: false });
  }
}
