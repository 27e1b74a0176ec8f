import { moveTo } from '../../engine/actions.ts';
import { anywhere, between, display, drag, level, Node, pan, press, right, wrong } from '../../level/words.ts';

/** What the pot needs burns beyond the edge of the picture. */
export class LevelPell5_164 extends level({ fireParent: Node, noodles: Node, role: Node, Fire: Node, glow: Node }) {
  openTouch() {
    const { fireParent, noodles, role, Fire, glow } = this;
    pan(fireParent, { within: between({ xMin: -200, xMax: 200 }) });
    press([noodles, role], wrong);
    drag(Fire, anywhere, event => {
      Fire.run(moveTo(0.3, noodles.x, noodles.y - 150));
      display(glow, 'glowing');
      display(noodles, 'cooked');
      display(role, 'full');
      right(event, 1.5);
    });
  }
}
