import { fadeOut, moveTo, scaleTo, together, turnTo } from '../../engine/actions.ts';
import { decoy, level, Node, right, tap } from '../../level/words.ts';

/** From above there is not much left of a man with a straw hat. */
export class LevelSorrel17_90 extends level({ pic2: Node, pic3: Node, pic4: Node, pic5: Node }) {
  openTouch() {
    decoy(this.pic2, this.pic3, this.pic5);
    tap(this.pic4, event => {
      right(event);
      for (const other of [this.pic2, this.pic3, this.pic5]) other.run(fadeOut(0.3));
      this.pic4.run(together(moveTo(0.5, 0, -240), scaleTo(0.5, 1.7), turnTo(0.5, 0)));
    });
  }
}
