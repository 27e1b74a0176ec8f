import { repeat, scaleTo, sequence } from '../../engine/actions.ts';
import { click, level, Node, right, type TouchEvent, tap, wrong } from '../../level/words.ts';

/** Larger than all the rectangles in the picture is the screen that shows them. */
export class Level2_23 extends level({ boxArray: [Node], bigLayer: Node }) {
  private chosen?: Node;

  openTouch() {
    const { boxArray } = this;
    const drawn = boxArray.slice(0, -1);
    const pulse = repeat(sequence(scaleTo(0.6, 1.1), scaleTo(0.6, 1)));
    tap(boxArray, ({ current }) => {
      if (current === this.chosen) return;
      this.chosen = current;
      for (const box of drawn) {
        box.stop();
        box.run(box === current ? pulse : scaleTo(0.1, 1));
      }
    });
  }

  clickBt(event: TouchEvent) {
    click();
    if (this.chosen?.name !== 'screen') return wrong(event);
    this.bigLayer.active = true;
    right(event);
  }
}
