import { fadeIn } from '../../engine/actions.ts';
import { display, dragDecoy, goTo, knock, level, Node, nothing, right } from '../../level/words.ts';

/** Who is called by his name comes: it stands in the question. */
export class LevelIP2_34 extends level({
  tiger: Node,
  panda: Node,
  text1: Node,
  textCheckNode: Node,
}) {
  openTouch() {
    const { tiger, panda, text1, textCheckNode } = this;
    const { y } = panda;
    dragDecoy(panda);
    const louder = (calls: number) => {
      text1.scale = 1 + calls * 0.06;
    };
    const come = () => {
      louder(0);
      goTo(panda, { x: -145, y }, 0.15);
      display(panda, 'panda_glad');
      tiger.run(fadeIn(0.15));
      right(this.node);
    };
    knock(textCheckNode, 5, come, { pause: nothing, counted: louder });
  }
}
