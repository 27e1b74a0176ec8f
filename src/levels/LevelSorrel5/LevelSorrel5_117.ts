import { repeat, turnBy } from '../../engine/actions.ts';
import { display, level, Node, once, right, swipe, type TouchEvent, wrong } from '../../level/words.ts';

/** The treasure lies where the map is folded. */
export class LevelSorrel5_117 extends level({ bed: Node, quilt: Node, map: Node, light: Node, box: Node }) {
  openTouch() {
    const { light } = this;
    const unfold = (event: TouchEvent) => {
      display(this.map, 'map2');
      light.active = this.box.active = true;
      light.run(repeat(turnBy(12, 360)));
      right(event);
    };
    const uncover = (event: TouchEvent) => {
      display(this.quilt, 'quilt2');
      wrong(event);
    };
    swipe(this.map, 'right', once(unfold), { distance: 40, at: 'move' });
    swipe(this.bed, 'right', once(uncover), { distance: 40, at: 'move', fingers: 2 });
  }
}
