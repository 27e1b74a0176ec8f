import { repeat, turnBy } from '../../engine/actions.ts';
import { display, level, Node, once, right, spread, swipe, type TouchEvent, wrong } from '../../level/words.ts';

/** The treasure lies where the map is folded. */
export class LevelSorrel5_117 extends level({ bed: Node, quilt: Node, map: Node, light: Node, box: Node }) {
  openTouch() {
    const { light } = this;
    const unfold = once((event: TouchEvent) => {
      display(this.map, 'map2');
      light.active = this.box.active = true;
      light.run(repeat(turnBy(12, 360)));
      right(event);
    });
    const uncover = (event: TouchEvent) => {
      display(this.quilt, 'quilt2');
      wrong(event);
    };
    // Some draw it open with two fingers.
    swipe(this.map, 'right', unfold, { distance: 40, at: 'move' });
    spread(this.map, unfold);
    swipe(this.bed, 'right', once(uncover), { distance: 40, at: 'move', fingers: 2 });
  }
}
