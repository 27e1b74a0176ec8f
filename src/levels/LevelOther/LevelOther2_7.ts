import { moveBy, moveTo } from '../../engine/actions.ts';
import { AREA } from '../../engine/scenes.ts';
import { display, drag, level, Node, nothing, overlap, wrong } from '../../level/words.ts';
import { FRAME } from '../../panels/room.ts';

/** Nothing in the picture is large enough to hide these wings; off the screen nobody sees them. */
export class LevelOther2_7 extends level({ itemArray: [Node] }) {
  openTouch() {
    const { itemArray } = this;
    const [wings, box, woman] = itemArray;
    const shows = () => !overlap(wings, box) && !overlap(wings, woman);
    const away = () => {
      const { x, y, width, height } = wings;
      // Pulled out by nearly half they are as good as gone: the finger can't go further than the screen.
      const isSideways = Math.abs(x) > AREA.width / 2 - 60;
      const isUpOrDown = y > FRAME.y + FRAME.height + height / 4 || y < FRAME.y - height / 4;
      if (!isSideways && !isUpOrDown) return;
      // They leave by the edge where they went.
      wings.run(
        isSideways ? moveBy(0.3, Math.sign(x) * width, 0) : moveTo(0.3, x, Math.sign(y) * (AREA.height / 2 + height)),
      );
      display(woman, 'relieved');
      this.win();
    };
    drag(wings, shows, nothing, { back: 'never', moved: away, tap: wrong, miss: nothing });
    drag([box, woman], shows, nothing, { back: 'never', tap: wrong });
  }
}
