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
    tapDecoy(bucket, candle, hammer, plate);
    drag(
      noodles,
      onto(plate),
      () => {
        right(plate);
        goTo(noodles, plate);
        this.after(0.2, () => {
          noodles.active = false;
          display(plate, 'served');
        });
      },
      { miss: nothing },
    );
  }
}
