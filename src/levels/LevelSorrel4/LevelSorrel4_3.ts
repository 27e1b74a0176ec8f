import {
  display,
  drag,
  lastOf,
  level,
  Node,
  nothing,
  onto,
  press,
  right,
  solved,
  vanishInto,
  wrong,
} from '../../level/words.ts';
import { jelly } from './jelly.ts';

/** She wants to pack all her luggage: four things, and the word itself. */
export class LevelSorrel4_3 extends level({
  explode: Node,
  bikini: Node,
  shirt: Node,
  socks: Node,
  girl: Node,
  skirt: Node,
  text2: Node,
}) {
  openTouch() {
    const { explode, girl, text2 } = this;
    const [suitcase] = girl.children;
    jelly(explode);
    press(girl, wrong);
    const things = [this.bikini, this.shirt, this.skirt, this.socks, text2];
    const packed = lastOf(things.length, () => {
      solved();
      this.after(1, () => {
        display(girl, 'ready');
        right(girl);
      });
    });
    for (const thing of things)
      drag(
        thing,
        onto(girl),
        event => {
          vanishInto(thing, suitcase, 1);
          packed(event);
        },
        thing === text2 ? { tap: nothing, miss: nothing } : { tap: undefined },
      );
  }
}
