import { overshoot, scaleTo } from '../../engine/actions.ts';
import {
  click,
  display,
  drag,
  goTo,
  inSight,
  inTurn,
  level,
  Node,
  nothing,
  overlap,
  right,
  unlisten,
  vanishInto,
  wrong,
} from '../../level/words.ts';

const limited = (place: number, least: number, most: number) => Math.max(least, Math.min(place, most));

/** None of them is big enough yet: big fish eat little fish. */
export class LevelSorrel13_118 extends level({ fishArr: [Node] }) {
  openTouch() {
    const { fishArr } = this;
    // What each is worth with all that it has eaten; who was eaten is worth nothing.
    const myTag = new Map(fishArr.map((fish, index) => [fish, 2 ** index]));
    const all = 2 ** fishArr.length - 1;
    const worth = (fish: Node) => myTag.get(fish) ?? 0;
    const meal = (fish: Node) => {
      const other = fishArr.find(each => each !== fish && worth(each) && overlap(fish, each));
      return other && [fish, other].sort((a, b) => worth(a) - worth(b));
    };
    const judge = inTurn(click, event => {
      if (worth(event.current) < all) return wrong(event);
      const { x, y } = event.current;
      // As large as it gets now, it has room there.
      goTo(event.current, { x: limited(x, -45, 45), y: limited(y, -250, 130) }, 0.4);
      event.current.run(scaleTo(0.4, 1.35, 1.35, overshoot));
      right(event);
    });
    drag(
      fishArr,
      meal,
      (_event, [prey, eater]) => {
        myTag.set(eater, worth(eater) + worth(prey)).set(prey, 0);
        unlisten(prey);
        vanishInto(prey, eater, 0.25);
        eater.scale += 0.05;
        if (worth(eater) === all) display(eater, 'full');
      },
      { ...inSight, back: 'never', miss: nothing, tap: judge },
    );
  }
}
