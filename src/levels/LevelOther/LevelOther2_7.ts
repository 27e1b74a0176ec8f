import { moveBy } from '../../engine/actions.ts';
import { display, drag, isOut, level, Node, nothing, overlap, wrong } from '../../level/words.ts';

/** Nothing in the picture is large enough to hide these wings; off the screen nobody sees them. */
export class LevelOther2_7 extends level({ itemArray: [Node] }) {
  openTouch() {
    const { itemArray } = this;
    const [wings, box, woman] = itemArray;
    const shows = () => !overlap(wings, box) && !overlap(wings, woman);
    const away = () => {
      // Pulled out by nearly half they are as good as gone: the finger can't go further than the screen.
      if (!isOut(wings, wings.width / 2 - 60, wings.height / 2 - 60)) return;
      wings.run(moveBy(0.3, Math.sign(wings.x) * wings.width, 0));
      display(woman, 'relieved');
      this.win();
    };
    drag(wings, shows, nothing, { back: 'never', moved: away, tap: wrong });
    drag([box, woman], shows, nothing, { back: 'never', tap: wrong });
  }
}
