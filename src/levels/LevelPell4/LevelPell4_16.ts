import { call, moveBy, sequence } from '../../engine/actions.ts';
import { display, drag, isOut, level, Node, nothing, right, tapDecoy } from '../../level/words.ts';

/** The sun sets once all of its core is within so many pixels of the screen's edge, or beyond it. */
const EDGE = 55;

/** Owls sleep as long as the sun shines. */
export class LevelPell4_16 extends level({ tree: Node, bird: Node, sun: Node, core: Node, blackNode: Node }) {
  openTouch() {
    const { tree, bird, sun, core, blackNode } = this;
    const isDown = () => isOut(core, core.width - EDGE, core.height - EDGE);
    const nightfall = call(() => {
      sun.active = false;
      blackNode.active = true;
      display(bird, 'bird2');
      right(bird);
    });
    tapDecoy(tree);
    drag(
      sun,
      isDown,
      () => {
        sun.state.isNotMove = true;
        sun.run(sequence(moveBy(1, sun.x > 0 ? 100 : -100, 0), nightfall));
      },
      { back: 'never', miss: nothing },
    );
  }
}
