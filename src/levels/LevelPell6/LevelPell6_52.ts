import { decoy, display, dragDecoy, level, Node, right, tap } from '../../level/words.ts';

/** The kettle boils over. Who wants it to stop switches it off, and leaves the cable alone. */
export class LevelPell6_52 extends level({ pot: Node, on: Node, scissors: Node }) {
  openTouch() {
    dragDecoy(this.scissors);
    decoy(this.pot);
    tap(this.on, event => {
      display(this.on, 'off');
      display(this.pot, 'calm');
      right(event, 2);
    });
  }
}
