import { hide, moveTo, sequence } from '../../engine/actions.ts';
import { AREA } from '../../engine/scenes.ts';
import { display, drag, level, Node, nothing, right, swipe, takenOff, tapDecoy } from '../../level/words.ts';

/** Iron left outside rusts and weighs more. Gold left outside is gone. */
export class LevelSorrel13_55 extends level({ gold: Node, text: Node, textArr: [Node], thief: Node }) {
  openTouch() {
    const { gold, text, thief } = this;
    tapDecoy(...this.textArr);
    const steal = (side: number) => {
      gold.state.isNotMove = true;
      gold.run(sequence(moveTo(0.2, (side * (AREA.width + gold.width)) / 2, gold.y), hide()));
      display(text, 'empty');
      display(thief, 'rich');
      right(text);
    };
    drag(gold, takenOff, ({ touch }) => steal(touch.location.x > touch.start.x ? 1 : -1), {
      miss: nothing,
    });
    // Whoever sends the thief to the gold has seen it, too.
    swipe(thief, 'left', () => steal(1), { tap: nothing });
  }
}
