import { repeat, scaleTo, sequence, turnTo } from '../../engine/actions.ts';
import {
  decoy,
  display,
  forAWhile,
  isAlone,
  isTurned,
  level,
  Node,
  nothing,
  right,
  stir,
  tap,
  turn,
  wrong,
} from '../../level/words.ts';

/** Where the button lets the pointer stop: never at the chopsticks. */
const STOPS = [45, 135, 225];

/** The button turns the wheel to all kinds of presents but the chopsticks. A finger can turn the pointer as well. */
export class LevelSorrel7_27 extends level({
  bt: Node,
  girl: Node,
  girlClothes: Node,
  girlEars: Node,
  girlTransparent: Node,
  girlSocks: Node,
  pionter: Node,
  chopsticksArr: [Node],
  layer: Node,
}) {
  openTouch() {
    const { pionter: pointer, chopsticksArr, layer } = this;
    decoy(this.girl);
    tap(this.bt, event => isAlone(event) && this.spin());
    turn(pointer, nothing, {
      by: layer,
      release: event => {
        const chosen = chopsticksArr.find((_, index) => isTurned(pointer, [90 * index - 10, 90 * index + 10]));
        if (chosen) {
          chosen.run(repeat(sequence(scaleTo(0.2, 1.2), scaleTo(0.4, 0.8), scaleTo(0.2, 1))));
          display(this.girl, 'glad');
          right(chosen, 1.8);
        } else if (isTurned(pointer, [285, 345])) {
          this.addClothes(3);
          wrong(event);
        } else stir(pointer);
      },
    });
  }

  private spin() {
    const { pionter: pointer } = this;
    const present = Math.floor(STOPS.length * Math.random());
    const stop = () => {
      pointer.angle = STOPS[present];
      this.addClothes(present);
    };
    forAWhile(1, [pointer], () => pointer.run(turnTo(1, -STOPS[present] - 1080)), stop);
  }

  /** What goes well together is worn together. */
  private addClothes(present: number) {
    const { girlEars, girlClothes, girlSocks, girlTransparent } = this;
    const worn = [girlEars, girlClothes, girlSocks, girlTransparent][present];
    if (worn === girlTransparent) girlClothes.active = girlSocks.active = false;
    else if (worn !== girlEars) girlTransparent.active = false;
    worn.active = true;
  }
}
