import { display, level, Node, press, right, wrong, zoom } from '../../level/words.ts';

/** Nobody fears so small an officer, but two fingers can make her grow, or him shrink. */
export class LevelSorrel17_39 extends level({ police: Node, thief: Node, checkNode: Node, thiefCheckNode: Node }) {
  openTouch() {
    const { police, thief, checkNode, thiefCheckNode } = this;
    press([checkNode, thiefCheckNode], wrong);
    const grown = () => {
      right(police);
      this.after(0.2, () => {
        display(police, 'police2');
        display(thief, 'thief2');
      });
    };
    zoom(thief, { by: thiefCheckNode, until: 0.6, zoomed: grown });
    zoom(police, { by: checkNode, least: 0.4, until: 1, zoomed: grown });
  }
}
