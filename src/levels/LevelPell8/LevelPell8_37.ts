import { decoy, display, level, Node, right, shake, tap, wrong } from '../../level/words.ts';

/** Who sleeps so soundly has to be shaken awake. */
export class LevelPell8_37 extends level({ egg: Node, barn: Node }) {
  openTouch() {
    const { egg } = this;
    let hasChicken = false;
    shake(() => {
      display(egg, 'egg_2');
      hasChicken = true;
    });
    decoy(egg);
    tap(egg.children[0], event => {
      if (!hasChicken) return wrong(event);
      display(egg, 'egg_3');
      display(this.barn, 'barn_glad');
      right(event, 1.5);
    });
  }
}
