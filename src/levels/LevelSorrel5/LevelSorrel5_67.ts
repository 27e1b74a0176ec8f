import { moveTo } from '../../engine/actions.ts';
import { AREA } from '../../engine/scenes.ts';
import { click, display, level, Node, press, right, rub, shake, vibrate, wrong } from '../../level/words.ts';

/** So fast the coat flies off, in pixels a second. */
const FLIGHT = 350;

/** The wet raincoat clings to the dog, and comes off when it is rubbed, or when he shakes himself. */
export class LevelSorrel5_67 extends level({ body: Node, head: Node, pants: Node }) {
  openTouch() {
    const { body, head, pants } = this;
    press([head, body], wrong);
    const loosen = (strokes: number) => (pants.rotation = strokes && (strokes % 2 ? 4 : -4));
    const takeOff = () => {
      const far = (AREA.width + pants.width) / 2;
      click();
      vibrate();
      display(head, 'head2');
      pants.run(moveTo(far / FLIGHT, far, pants.y));
      right(body, 2.3);
    };
    rub(pants, 13, takeOff, { counted: loosen, release: () => loosen(0), pulled: wrong });
    shake(takeOff);
  }
}
