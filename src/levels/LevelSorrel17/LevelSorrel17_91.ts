import { display, drag, goTo, level, Node, nothing, onto, right, tapDecoy, wrong } from '../../level/words.ts';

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
    const serve = () => {
      right(plate);
      goTo(noodles, plate);
      this.after(0.2, () => {
        noodles.active = false;
        display(plate, 'served');
      });
    };
    drag(noodles, onto(plate), serve, { miss: nothing });
    drag(plate, onto(noodles), serve, { tap: wrong, miss: nothing });
  }
}
