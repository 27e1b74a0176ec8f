import {
  decoy,
  display,
  drag,
  goHome,
  goTo,
  isSeen,
  level,
  Node,
  nothing,
  overlap,
  right,
  tap,
} from '../../level/words.ts';
import { glimpsed } from './glimpsed.ts';

/** No jewel and no wig makes a photo as beautiful as a smile, and the button for that lies under the bag. */
export class LevelPell7_27 extends level({
  camera: Node,
  girl: Node,
  expression: Node,
  lipstick: Node,
  button: Node,
  bag: Node,
  ring: Node,
  wig: Node,
}) {
  openTouch() {
    const { bag, button, expression } = this;
    const finery = [this.ring, this.wig, this.lipstick, bag];
    decoy(this.girl, this.camera);
    drag(finery, () => isSeen(button, bag), nothing, { moved: glimpsed(button, bag) });
    tap(button, event => {
      for (const thing of finery) {
        if (!overlap(thing, expression)) continue;
        // The bag would hide the button again.
        if (thing === bag) goTo(bag, { x: -195, y: -105 });
        else goHome(thing);
      }
      display(expression, 'expression1');
      right(event, 2);
    });
  }
}
