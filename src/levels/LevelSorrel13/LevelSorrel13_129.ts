import { AREA } from '../../engine/scenes.ts';
import { display, drag, goTo, inArea, level, Node, nothing, right, wield, wrong } from '../../level/words.ts';

/** One slanting side too many: push it out of sight, and what remains to be seen is a rectangle. */
export class LevelSorrel13_129 extends level({ drop: Node, heart: Node, rhombus: Node, trapezoid: Node }) {
  openTouch() {
    const { trapezoid } = this;
    const isHalfOut = () => trapezoid.x <= 41 - AREA.width / 2;
    const pushed = { within: inArea, back: 'never' } as const;
    wield([this.drop, this.heart, this.rhombus], nothing, pushed);
    drag(
      trapezoid,
      isHalfOut,
      () => {
        display(trapezoid, 'rectangle');
        goTo(trapezoid, { x: 64 - AREA.width / 2, y: trapezoid.y });
        right(trapezoid);
      },
      // Taken left of its middle, it needs another grip.
      { ...pushed, miss: event => trapezoid.x - trapezoid.width / 2 < -AREA.width / 2 || wrong(event) },
    );
  }
}
