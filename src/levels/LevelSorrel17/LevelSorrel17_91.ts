import { display, drag, goTo, level, Node, nothing, onto, right, tapDecoy } from '../../level/words.ts';

/** Somebody swept with his supper. */
export class LevelSorrel17_91 extends level({
  bucket: Node,
  candle: Node,
  hammer: Node,
  noodles: Node,
  plate: Node,
}) {
  openTouch() {
    const { bucket, candle, hammer, noodles, plate } = this;
    tapDecoy(bucket, candle, hammer);
    const table = plate.position;
    const serve = () => {
      right(table);
      // Carried to the noodles, the bowl would hang in the air.
      for (const each of [plate, noodles]) goTo(each, table);
      this.after(0.2, () => {
        noodles.active = false;
        display(plate, 'served');
      });
    };
    drag(noodles, onto(plate), serve, { miss: nothing });
    drag(plate, onto(noodles), serve, { miss: nothing });
  }
}
