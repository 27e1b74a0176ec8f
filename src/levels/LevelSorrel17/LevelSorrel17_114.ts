import {
  Alarm,
  display,
  drag,
  goHome,
  goTo,
  level,
  Node,
  nothing,
  onto,
  overlap,
  right,
  tapDecoy,
  wrong,
} from '../../level/words/sorrel.ts';

const RAW = 1;
const ROASTED = 2;
const BURNT = 3;

/** The cat wants its fish roasted: neither raw nor burnt. */
export class LevelSorrel17_114 extends level({ bucket: Node, cat: Node, fire: Node, fish: Node }) {
  private readonly roasting = new Alarm();
  private flagTag = RAW;

  openTouch() {
    const { bucket, cat, fire, fish, roasting } = this;
    tapDecoy(cat, fire);
    drag(bucket, () => false, nothing);
    const served = () => {
      roasting.stop();
      return this.flagTag === ROASTED ? onto(fire, cat)(fish) : onto(fire)(fish);
    };
    drag(fish, served, (_, place) => {
      if (place === fire) {
        goTo(fish, fire, 0);
        this.roast();
      } else {
        goTo(fish, cat);
        display(cat, 'full');
        right(cat);
      }
    });
  }

  private roast() {
    this.roasting.set(2, () => {
      if (overlap(this.fish, this.fire)) this.cook(this.flagTag + 1);
      if (this.flagTag < BURNT) return this.roast();
      wrong(this.fish);
      this.after(0.4, () => {
        goHome(this.fish, 0);
        this.cook(RAW);
      });
    });
  }

  private cook(flagTag: number) {
    this.flagTag = flagTag;
    display(this.fish, `fish${flagTag}`);
  }
}
