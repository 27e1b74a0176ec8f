import { moveBy } from '../../engine/actions.ts';
import { almost, decoy, display, drag, flick, level, Node, once, overlap, right, swipe } from '../../level/words.ts';

/** The cake won't go through the pane, but a car's window can be wound down. */
export class LevelPell7_17 extends level({ cake: Node, girl: Node, hinder: Node, handle: Node }) {
  openTouch() {
    const { cake, girl, hinder } = this;
    let isOpen = false;
    const open = once(() => {
      isOpen = true;
      hinder.run(moveBy(1, 0, -1000));
    });
    flick(hinder, 'down', 15, open);
    swipe(hinder, 'down', open, { at: 'move', tap: almost(hinder) });
    decoy(girl, this.handle);
    drag(
      cake,
      () => isOpen && overlap(cake, girl),
      event => {
        cake.active = false;
        display(girl, 'fed');
        right(event, 2);
      },
      { within: ({ y }) => y >= hinder.y },
    );
  }
}
