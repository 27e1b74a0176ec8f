import { display, goTo, level, Node, right, rub, shake } from '../../level/words.ts';

/** Toys and a fish lie in one tank, and nothing stirs. Who is shaken awake is the real one. */
export class LevelSorrel17_27 extends level({ fishArr: [Node], tank: Node }) {
  openTouch() {
    const { fishArr, tank } = this;
    const [, , drifting, errorFish, rightFish] = fishArr;
    const wake = () => {
      rightFish.active = true;
      errorFish.active = false;
      display(rightFish, 'awake');
      goTo(drifting, { x: 19, y: -148 });
      right(tank, 2.2);
    };
    shake(wake);
    // A finger can shake the tank as well; who drags at one fish after another does not.
    rub(tank, 6, wake, { lasting: false });
  }
}
