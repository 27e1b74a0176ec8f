import { between, display, dragDecoy, level, Node, pan, press, right, tap, wrong } from '../../level/words.ts';

/** Dressed for winter in the sun. The machine that dressed her has a button for each way, further along the beach. */
export class LevelSorrel5_127 extends level({
  mainLayer: Node,
  girl: Node,
  pants: Node,
  skirt: Node,
  shoes: Node,
  scarf: Node,
  hat: Node,
  clothe1: Node,
  clothe2: Node,
  bt1: Node,
  bt2: Node,
}) {
  openTouch() {
    const { girl, pants } = this;
    const garments = [pants, this.skirt, this.shoes, this.scarf, this.hat];
    const takeOff = () => {
      const [last] = garments.filter(garment => garment.active).slice(-1);
      if (!last) return;
      last.active = false;
      if (last !== pants) return;
      display(girl, 'fresh');
      right(this.node);
    };
    const putOn = () => {
      const next = garments.find(garment => !garment.active);
      if (next) next.active = true;
    };
    pan(this.mainLayer, { within: between({ xMin: -360, xMax: 0 }) });
    press(girl, wrong);
    dragDecoy(this.clothe1, this.clothe2);
    tap(this.bt1, takeOff, { still: false });
    tap(this.bt2, putOn, { still: false });
  }
}
