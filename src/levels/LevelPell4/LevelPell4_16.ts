import { call, fadeOut, moveBy, sequence, together } from '../../engine/actions.ts';
import { display, drag, isOut, level, Node, nothing, overlap, right, solved, tapDecoy } from '../../level/words.ts';

/** The sun is gone once all of its core is within so many pixels of the screen's edge, or beyond it. */
const EDGE = 55;

/** Lower than this it sets, for there the hills are, unless it shines on the owl in its tree. */
const HORIZON = -70;

/** Higher than this it is out of the picture. */
const ZENITH = 290;

/** Owls sleep as long as the sun shines. */
export class LevelPell4_16 extends level({ tree: Node, bird: Node, sun: Node, core: Node, blackNode: Node }) {
  openTouch() {
    const { tree, bird, sun, core, blackNode } = this;
    const isGone = () => isOut(core, core.width - EDGE, core.height - EDGE);
    const isSetting = () => sun.y < HORIZON && !overlap(core, tree);
    const isAbove = () => sun.y > ZENITH;
    const nightfall = call(() => {
      sun.active = false;
      blackNode.active = true;
      display(bird, 'bird2');
      right(bird);
    });
    tapDecoy(tree);
    drag(
      sun,
      () => isGone() || isSetting() || isAbove(),
      () => {
        solved();
        const goesUpOrDown = isSetting() || isAbove();
        const leave = goesUpOrDown ? moveBy(1, 0, sun.y > 0 ? 100 : -100) : moveBy(1, sun.x > 0 ? 100 : -100, 0);
        sun.run(sequence(together(leave, fadeOut(1)), nightfall));
      },
      { back: 'never', miss: nothing },
    );
  }
}
