import {
  type Act,
  display,
  goTo,
  level,
  listen,
  Node,
  nothing,
  OneFinger,
  right,
  shake,
  wrongTap,
} from '../../level/words.ts';

/** Toys and a fish lie in one tank, and nothing stirs. Who is shaken awake is the real one. */
export class LevelSorrel17_27 extends level({ fishArr: [Node], tank: Node }) {
  openTouch() {
    const { fishArr, tank } = this;
    const [, , drifting, errorFish, rightFish] = fishArr;
    // However many fingers lie on it, that is one tap.
    const tapped: Act = event => event.touch.isStill && wrongTap(event);
    listen(tank, new OneFinger().only({ start: nothing, release: tapped }));
    shake(() => {
      rightFish.active = true;
      errorFish.active = false;
      display(rightFish, 'awake');
      goTo(drifting, { x: 19, y: -148 });
      right(tank, 2.2);
    });
  }
}
