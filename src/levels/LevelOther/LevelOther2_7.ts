import { moveBy } from '../../engine/actions.ts';
import { AREA } from '../../engine/scenes.ts';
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
      // They leave by the edge where they went.
      const { x, y, width, height } = wings;
      const isSideways = Math.abs(x) / AREA.width > Math.abs(y) / AREA.height;
      wings.run(isSideways ? moveBy(0.3, Math.sign(x) * width, 0) : moveBy(0.3, 0, Math.sign(y) * height));
      display(woman, 'relieved');
      this.win();
    };
    drag(wings, shows, nothing, { back: 'never', moved: away, tap: wrong, miss: nothing });
    drag([box, woman], shows, nothing, { back: 'never', tap: wrong });
  }
}
