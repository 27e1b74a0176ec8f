import { moveTo, sequence, turnBy } from '../../engine/actions.ts';
import { display, drag, level, Node, onto, right, tapDecoy, wrongTap } from '../../level/words.ts';

/** Whoever snores with an open mouth gets rid of a fly for good. */
export class LevelSorrel17_44 extends level({ face: Node, fly: Node, mouseNode: Node }) {
  openTouch() {
    const { face, fly, mouseNode } = this;
    tapDecoy(face);
    drag(
      fly,
      onto(mouseNode),
      () => {
        const { x, y } = fly.parent!.localPoint(mouseNode.worldPoint());
        right(mouseNode, 2.2);
        fly.state.isNotMove = true;
        fly.run(sequence(turnBy(0.4, 1440), moveTo(0.4, x, y)));
        this.after(0.8, () => {
          fly.active = false;
          display(face, 'face2');
        });
      },
      { miss: wrongTap },
    );
  }
}
