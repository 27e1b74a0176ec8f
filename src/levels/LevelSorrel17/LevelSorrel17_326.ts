import { Label } from '../../engine/label.ts';
import {
  display,
  drag,
  goTo,
  level,
  listen,
  Node,
  nothing,
  outOf,
  right,
  swing,
  type TouchEvent,
  tap,
  tapDecoy,
  wrong,
} from '../../level/words.ts';

/** Neither clock nor calendar tells when the fish gets thirsty: it does as soon as it leaves the water. */
export class LevelSorrel17_326 extends level({
  calendar: Node,
  fish: Node,
  hour: Node,
  minute: Node,
  wish: Node,
  checkNode: Node,
}) {
  openTouch() {
    const { calendar, fish, hour, minute, wish, checkNode: water } = this;
    let days = 1;
    tap(calendar, event => {
      wrong(event);
      calendar.children[0].get(Label)!.text = String((++days % 31) + 1);
    });

    tapDecoy(minute);
    const follow = ({ touch }: TouchEvent) => {
      const step = swing(minute.worldPoint(), minute.worldPoint({ x: 0, y: 1 }), touch.location);
      minute.rotation += step;
      hour.rotation += step / 12;
    };
    listen(minute, { move: follow });

    const thirst = () => {
      // Wherever it is let go, it drops on the lid.
      goTo(fish, { x: fish.x, y: -2 });
      right(fish);
      display(fish, 'thirsty');
      wish.active = true;
    };
    drag(fish, outOf(water), thirst, {
      back: 'never',
      miss: nothing,
      within: ({ x, y }, { width, height }) =>
        Math.abs(x - water.x) <= (water.width - width) / 2 && y >= water.y - (water.height - height) / 2,
    });
  }
}
