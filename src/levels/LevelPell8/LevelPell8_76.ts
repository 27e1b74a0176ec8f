import { moveBy } from '../../engine/actions.ts';
import { answerCalls, decoy, display, level, Node, overlap, right, wield } from '../../level/words.ts';

/** None of the cloths is a rectangle, but one has a rectangle in it. The tailor's scissors are heavy: the cloth comes to them. */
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
    decoy(graph_knife);
    answerCalls(cloth, graph_knife);
    wield([cloth, this.graph_2, this.graph_3, this.graph_4], event => {
      if (!overlap(graph_1, graph_knife)) return;
      graph_1.active = false;
      this.graph_1_1.run(moveBy(1, -50, 0));
      display(this.tailor, 'tailor_2');
      right(event, 1.55);
    });
  }
}
