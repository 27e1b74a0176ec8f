import { call, moveBy, sequence } from '../../engine/actions.ts';
import { display, level, Node, press, right, swipe, wrong } from '../../level/words.ts';

/** The arrow on the present points the way: up with the lid. */
export class LevelSorrel5_38 extends level({ cover: Node, girl: Node, box: Node, boy: Node, checkNode: Node }) {
  openTouch() {
    const { cover, girl, box, boy, checkNode } = this;
    press(boy, wrong);
    const surprise = call(() => {
      girl.active = true;
      display(boy, 'glad');
    });
    const open = () => {
      cover.run(sequence(moveBy(0.2, 0, 220), surprise));
      right(box);
    };
    for (const part of [checkNode, cover, box]) swipe(part, 'up', open, { distance: 66, at: 'move' });
  }
}
