import { almost, display, level, Node, right, rub, shake, tap } from '../../level/words.ts';

/** Who sleeps so soundly has to be shaken awake. */
export class LevelPell8_37 extends level({ egg: Node, barn: Node }) {
  openTouch() {
    const { egg } = this;
    const [chick] = egg.children;
    const hatch = () => {
      display(egg, 'egg_2');
      chick.active = true;
    };
    shake(hatch);
    // A finger can shake the egg as well.
    rub(egg, 6, hatch, { tap: almost(egg), pulled: almost(egg) });
    tap(chick, event => {
      display(egg, 'egg_3');
      display(this.barn, 'barn_glad');
      right(event, 1.5);
    });
  }
}
