import { call, moveBy, sequence } from '../../engine/actions.ts';
import { display, drag, isOut, level, Node, nothing, right, tapDecoy } from '../../level/words/pell.ts';

/** The sun goes down as soon as less than so much of its middle is in sight. */
const REST = 55;

/** Owls sleep as long as the sun shines. */
export class LevelPell4_16 extends level({ tree: Node, bird: Node, sun: Node, blackNode: Node }) {
  openTouch() {
    const { tree, bird, sun, blackNode } = this;
    const isDown = () => isOut(sun, sun.width - REST, sun.height - REST);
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
