import { display, level, Node, right, tap, wrong } from '../../level/words.ts';

/** No sleeve is thin enough, but the player's own finger is bare: it belongs on the tip of the trunk. */
export class LevelSorrel17_112 extends level({ body: Node, mosquito: Node, checkNode: Node }) {
  openTouch() {
    const { mosquito } = this;
    // Also when a finger pulls at the sleeve, or carries the hand to the mouth.
    tap([this.body, mosquito], wrong, { at: 'release' });
    tap(this.checkNode, event => {
      display(mosquito, 'full');
      right(event);
    });
  }
}
