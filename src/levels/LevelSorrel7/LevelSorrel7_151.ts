import {
  display,
  dragDecoy,
  level,
  loose,
  Node,
  press,
  right,
  stir,
  swipe,
  type TouchEvent,
  tap,
  wrong,
} from '../../level/words.ts';

/** The cable runs down to the robot on a slant, which it can't leave: so far, and so much of it to the right and down. */
const SLANT = { length: 345, x: 0.853, y: -0.522 };

/** The toy robot is flat, and its charger hangs behind a door that has a button. */
export class LevelSorrel7_151 extends level({
  frame: Node,
  box1: Node,
  girl: Node,
  boy: Node,
  bt: Node,
  door: Node,
  electricity: Node,
  disturbs: [Node],
}) {
  private pulled = 0;

  openTouch() {
    const { door, electricity } = this;
    press([this.frame, this.box1, this.girl, this.boy], wrong);
    dragDecoy(...this.disturbs);
    const open = () => {
      door.active = false;
    };
    tap(this.bt, open);
    // It slides as well.
    swipe(door, ['left', 'right', 'up', 'down'], open, { tap: () => stir(door) });
    const { x, y } = electricity;
    const slide = ({ touch: { delta } }: TouchEvent) => {
      const way = this.pulled + delta.x * SLANT.x + delta.y * SLANT.y;
      this.pulled = Math.min(Math.max(way, 0), SLANT.length);
      electricity.moveTo(x + this.pulled * SLANT.x, y + this.pulled * SLANT.y);
      if (this.pulled === SLANT.length) this.charge();
    };
    loose(electricity, { along: '', moved: slide });
  }

  private charge() {
    display(this.boy, 'boy2');
    display(this.girl, 'girl2');
    right(this.boy);
  }
}
