import { moveBy } from '../../engine/actions.ts';
import {
  display,
  drag,
  dragDecoy,
  goTo,
  level,
  Node,
  onto,
  overlap,
  right,
  type TouchEvent,
} from '../../level/words.ts';

/** None of the cloths is a rectangle, but one has a rectangle in it: the scissors only have to take off its corner. */
export class LevelPell8_76 extends level({
  tailor: Node,
  graph_1: Node,
  graph_1_1: Node,
  graph_2: Node,
  graph_3: Node,
  graph_4: Node,
  graph_knife: Node,
}) {
  openTouch() {
    const { graph_1, graph_knife } = this;
    const cloth = graph_1.parent!;
    dragDecoy(this.graph_2, this.graph_3, this.graph_4);
    const cut = (event: TouchEvent) => {
      graph_1.active = false;
      this.graph_1_1.run(moveBy(1, -50, 0));
      display(this.tailor, 'tailor_2');
      right(event, 1.55);
    };
    drag(cloth, onto(graph_knife), cut, { moved: event => overlap(graph_1, graph_knife) && cut(event) });
    drag(graph_knife, onto(cloth), event => {
      goTo(graph_knife, { x: cloth.x - 65, y: cloth.y + 120 });
      cut(event);
    });
  }
}
