import { display, level, listen, Node, pinching, right, type TouchEvent, tap, wrong } from '../../level/words.ts';

/** On either half of the heart lies a finger, before they push them together. */
const holdsBothHalves = ({ touches: [one, other] }: TouchEvent) => Math.abs(one.start.x - other.start.x) > 200;

/** Two fingers mend a broken heart. */
export class LevelSorrel17_70 extends level({ heart: Node, man: Node, checkNode: Node }) {
  openTouch() {
    const { heart, man, checkNode } = this;
    tap(man, wrong, { at: 'end', still: true, shared: true });
    // Also when one finger pulls at a half.
    tap(heart, wrong, { at: 'release', shared: true });
    const mend = (event: TouchEvent) => {
      if (!holdsBothHalves(event)) return;
      display(man, 'man2');
      display(heart, 'heart2');
      right(man);
    };
    listen(checkNode, { move: pinching(mend, { distance: 150, travel: 0, along: 'x' }) }, { fingers: 2, heavy: heart });
  }
}
