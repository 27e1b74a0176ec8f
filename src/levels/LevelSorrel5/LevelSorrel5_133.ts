import {
  between,
  decoy,
  display,
  drag,
  dragDecoy,
  level,
  Node,
  right,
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
    const dress = () => {
      if (--missing) return;
      display(girl, 'star');
      right(girl);
    };
    decoy(girl);
    dragDecoy(this.ax);
    for (const garment of [this.coat, this.pants]) {
      const { y: top } = garment;
      drag(
        garment,
        takenOff,
        () => {
          vanish(garment);
          dress();
        },
        { within: between({ yMax: top }) },
      );
    }
    drag(mop, touching(this.mopCheckNode, hair), () => {
      mop.active = false;
      display(hair, 'hair2');
      dress();
    });
  }
}
