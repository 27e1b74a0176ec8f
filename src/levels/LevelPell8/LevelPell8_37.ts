import { decoy, display, level, Node, right, rub, shake, tap, unlisten, wrong } from '../../level/words.ts';

/** Who sleeps so soundly has to be shaken awake. */
export class LevelPell8_37 extends level({ egg: Node, barn: Node }) {
  openTouch() {
    const { egg } = this;
    const crack = () => {
      display(egg, 'egg_2');
      unlisten(egg);
      decoy(egg);
      tap(egg.children[0], event => {
        display(egg, 'egg_3');
        display(this.barn, 'barn_glad');
        right(event, 1.5);
      });
    };
    shake(crack);
    // A finger can shake the egg, too.
    rub(egg, 6, crack, { pulled: wrong });
  }
}
