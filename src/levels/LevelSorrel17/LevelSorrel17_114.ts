import {
  closerTo,
  display,
  drag,
  goTo,
  grip,
  level,
  Node,
  nothing,
  onto,
  overlap,
  right,
  startOver,
  tapDecoy,
  wield,
  wrong,
} from '../../level/words.ts';

const [RAW, ROASTED, BURNT] = [1, 2, 3];

/** The cat wants its fish neither raw nor burnt. */
export class LevelSorrel17_114 extends level({ bucket: Node, cat: Node, fire: Node, fish: Node }) {
  openTouch() {
    const { bucket, cat, fire, fish } = this;
    let flagTag = RAW;
    const cook = (next: number) => {
      flagTag = next;
      display(fish, `fish${next}`);
    };
    const isHeld = grip(fish, nothing);
    const roast = () => {
      if (isHeld() || !overlap(fish, fire)) return;
      cook(flagTag + 1);
      if (flagTag < BURNT) return;
      this.cancel(roast);
      wrong(fish);
      startOver([fish], 0.4, () => cook(RAW));
    };
    const landing = () => {
      this.cancel(roast);
      // A golden one is meant for the cat, also where it still touches the fire, but not for the water.
      return (flagTag === ROASTED && closerTo(cat, bucket)(fish)) || onto(fire)(fish);
    };

    tapDecoy(cat, fire);
    wield(bucket, nothing, { miss: wrong });
    drag(fish, landing, (_, place) => {
      if (place === fire) {
        goTo(fish, fire, 0);
        this.every(2, roast);
      } else {
        goTo(fish, cat);
        right(cat);
        this.after(0.4, () => {
          fish.active = false;
          display(cat, 'full');
        });
      }
    });
  }
}
