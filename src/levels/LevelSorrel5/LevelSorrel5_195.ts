import { fadeIn } from '../../engine/actions.ts';
import {
  between,
  display,
  goTo,
  level,
  Node,
  pan,
  press,
  right,
  rub,
  solved,
  tap,
  vanish,
  wrong,
} from '../../level/words.ts';

/** The lamp outshines the stars, and has no switch. Its cable leads out of the picture, to a plug. */
export class LevelSorrel5_195 extends level({
  mainLayer: Node,
  girl: Node,
  faceNode: Node,
  ghost: Node,
  stars: Node,
  light1: Node,
  light2: Node,
  line: Node,
  outletNode: Node,
}) {
  openTouch() {
    const { mainLayer, girl, light1, light2, line } = this;
    pan(mainLayer, { within: between({ xMin: 0, xMax: 360 }) });
    // Whoever pulls at the cable gets along it.
    tap([girl, light1, line], wrong, { shared: true });
    const unplug = () => {
      solved();
      display(line, 'line2');
      this.after(0.3, () => {
        goTo(mainLayer, { x: 0, y: 0 }, 0.3);
        vanish(light2, 0.4);
        display(light1, 'dark');
        this.stars.run(fadeIn(0.4));
        display(girl, 'amazed');
        right(this.node, 1.7);
      });
    };
    press(this.outletNode, unplug);
    // Who rubs her eyes sees more than stars.
    rub(this.faceNode, 10, () => this.ghost.run(fadeIn(0.4)), { shared: true });
  }
}
