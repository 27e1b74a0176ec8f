import { decoy, display, level, Node, press, right, wrong, zoom } from '../../level/words.ts';

/** Nobody fears so small an officer, but two fingers can make her grow. */
export class LevelSorrel17_39 extends level({ police: Node, thief: Node, checkNode: Node }) {
  openTouch() {
    const { police, thief, checkNode } = this;
    decoy(thief);
    press(checkNode, wrong);
    const grown = () => {
      right(police);
      this.after(0.2, () => {
        display(police, 'police2');
        display(thief, 'thief2');
      });
    };
    zoom(police, { by: checkNode, least: 0.4, until: 1, zoomed: grown });
  }
}
