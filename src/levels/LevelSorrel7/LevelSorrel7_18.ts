import {
  type Act,
  almost,
  anywhere,
  ask,
  drag,
  inArea,
  level,
  Node,
  nothing,
  OneFinger,
  right,
  TypedAnswer,
  wield,
} from '../../level/words.ts';

/** What she hides is written below the pillow, and can be read as long as two fingers keep that aside. */
export class LevelSorrel7_18 extends level({ editBox: TypedAnswer, girl1: Node, girl2: Node, pillow: Node }) {
  openTouch() {
    const { girl1, girl2, pillow } = this;
    const guard = new OneFinger();
    const blush = (isShy: boolean) => () => (girl2.active = isShy);
    const slide = { along: 'x', within: inArea, moved: blush(true), tap: nothing, guard } as const;
    drag(girl1, anywhere, blush(false), slide);
    // Only a single finger finds it too heavy. It sinks back slowly enough to read what lies there.
    const resist = almost(pillow);
    const miss: Act = event => event.touch.spent || resist(event);
    wield(pillow, nothing, { fingers: 2, guard, tap: resist, miss, back: 1 });
    ask(this.editBox, '我喜欢你', spot => {
      blush(true)();
      right(spot);
    });
  }
}
