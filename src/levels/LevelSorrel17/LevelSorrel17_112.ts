import { decoy, display, level, Node, right, tap } from '../../level/words/sorrel.ts';

/** No sleeve is thin enough, but the player's own finger is bare: it belongs on the tip of the trunk. */
export class LevelSorrel17_112 extends level({ body: Node, mosquito: Node, checkNode: Node }) {
  openTouch() {
    const { mosquito } = this;
    decoy(this.body, mosquito);
    tap(this.checkNode, event => {
      display(mosquito, 'full');
      right(event);
    });
  }
}
