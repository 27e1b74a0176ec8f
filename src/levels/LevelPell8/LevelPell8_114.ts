import { jumpBy, together, turnBy } from '../../engine/actions.ts';
import { decoy, display, drag, level, lost, Node, onto, right, stayAt } from '../../level/words.ts';

/** Three cushions on one head: the largest lies at the bottom, and the one on which the cat sleeps on top. */
export class LevelPell8_114 extends level({ role: Node, brick_1: Node, brick_2: Node, brick_3: Node, efficacy: Node }) {
  openTouch() {
    const { role, brick_2, brick_3, efficacy } = this;
    const cats = this.brick_1.parent!;
    const stack: Node[] = [];
    const place = { x: -6, y: -10 };
    const collapse = () => {
      display(role, 'role_2');
      efficacy.active = true;
      for (const [index, brick] of stack.entries())
        brick.run(together(jumpBy(0.6, index % 2 ? 190 : -190, -300 - place.y, 80), turnBy(0.6, index % 2 ? 20 : -20)));
    };
    decoy(role);
    const onTheHead = (brick: Node) => onto(role, ...stack)(brick);
    drag([cats, brick_2, brick_3], onTheHead, event => {
      const brick = event.current;
      const [below] = stack.slice(-1);
      if (below) place.y += (below.height + brick.height) / 3;
      stayAt(brick, place, 0);
      stack.push(brick);
      if (stack.length < 3) return;
      if (stack[0] === brick_2 && brick === cats) {
        display(role, 'role_3');
        return right(event, 2);
      }
      collapse();
      lost(event);
    });
  }
}
