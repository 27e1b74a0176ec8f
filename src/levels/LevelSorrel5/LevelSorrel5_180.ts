import { fadeIn, jumpBy } from '../../engine/actions.ts';
import {
  animate,
  boxesMeet,
  display,
  eachFrame,
  knock,
  level,
  Node,
  pan,
  press,
  right,
  scaled,
  whileHeld,
  wrong,
} from '../../level/words.ts';

/** How far the shop goes to the left. */
const END = -650;

/** The arrows don't move him but the shop: the right one brings the exit, which lies beyond its left end. */
export class LevelSorrel5_180 extends level({
  mainLayer: Node,
  door1: Node,
  door2: Node,
  boy: Node,
  ghost: Node,
  btLeft: Node,
  btRight: Node,
  btOK: Node,
}) {
  openTouch() {
    const { mainLayer, door1, door2, boy, ghost } = this;
    let step = 0;
    const push = (button: Node, pixels: number) => {
      const walk = () => {
        step = pixels;
        animate(boy, ['boy2', 'boy1'], 2 / 3, { wrapMode: 'loop' });
      };
      const stop = () => {
        step = 0;
        display(boy, 'boy1');
      };
      whileHeld(button, walk, stop);
    };
    push(this.btLeft, -2);
    push(this.btRight, 2);
    // A finger can push the shop, too.
    pan(mainLayer, { within: ({ x }) => x >= END });
    eachFrame(() => {
      if (step) mainLayer.x = Math.max(END, mainLayer.x + step);
      if (!boxesMeet(scaled(door1.worldBox, 0.7), scaled(boy.worldBox, 0.7))) return;
      display(door1, 'door2');
      display(boy, 'glad');
      right(boy);
    });
    press(this.btOK, event => {
      if (boy.running()) return;
      boy.run(jumpBy(0.6, 0, 0, 100));
      wrong(event);
    });
    knock(door2, 2, () => {
      display(door2, 'door2');
      ghost.run(fadeIn(0.4));
    });
  }
}
