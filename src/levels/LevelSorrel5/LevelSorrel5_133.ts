import {
  between,
  decoy,
  display,
  drag,
  dragDecoy,
  level,
  Node,
  nothing,
  once,
  right,
  swipe,
  takenOff,
  touching,
  vanish,
} from '../../level/words.ts';

/** To look like the star on the poster she needs other hair, which the mop has, and has to get out of her winter clothes. */
export class LevelSorrel5_133 extends level({
  girl: Node,
  coat: Node,
  pants: Node,
  hair: Node,
  mop: Node,
  mopCheckNode: Node,
  ax: Node,
}) {
  openTouch() {
    const { girl, hair, mop } = this;
    let missing = 3;
    const dress = () => --missing || right(girl);
    decoy(girl);
    dragDecoy(this.ax);
    for (const garment of [this.coat, this.pants]) {
      const { y: top } = garment;
      const takeOff = once(() => {
        vanish(garment);
        dress();
      });
      // A coat comes off over her head as well, though it can't be carried there.
      if (garment === this.coat) swipe(garment, 'up', takeOff, { distance: 150, tap: nothing });
      drag(garment, takenOff, takeOff, { within: between({ yMax: top }) });
    }
    drag(mop, touching(this.mopCheckNode, hair), () => {
      mop.active = false;
      display(hair, 'hair2');
      dress();
    });
  }
}
