import { moveBy, sequence, together, turnBy } from '../../engine/actions.ts';
import { answerCalls, display, dragDecoy, level, Node, overlap, right, wield } from '../../level/words.ts';

/** They look alike, but one has a valve, and a pointed stone does nothing to a real elephant. */
export class LevelPell7_1 extends level({
  stone: Node,
  valve: Node,
  elephant1: Node,
  elephant2: Node,
  elephant3: Node,
}) {
  openTouch() {
    const { stone, valve, elephant1, elephant2, elephant3 } = this;
    dragDecoy(elephant1, elephant2, elephant3);
    answerCalls(stone, elephant2);
    wield(stone, event => {
      if (!overlap(stone, elephant2.children[0])) return;
      display(elephant2, 'elephant2');
      valve.active = false;
      elephant2.run(
        sequence(together(moveBy(0.15, 30, 90), turnBy(0.15, 20)), together(moveBy(0.3, -30, -90), turnBy(0.3, -20))),
      );
      stone.run(moveBy(0.3, -40, -170));
      right(event, 1.5);
    });
  }
}
