import { Label } from '../../engine/label.ts';
import { display, drag, goHome, inSight, level, Node, nothing, onto, right } from '../../level/words.ts';

const words = (lantern: Node) => lantern.children[0].get(Label)!;

/** Warm, brave or honest? She wants all three in one: lanterns merge when they meet. */
export class LevelSorrel17_321 extends level({ bt1: Node, bt2: Node, bt3: Node, girl: Node }) {
  openTouch() {
    const btArr = [this.bt1, this.bt2, this.bt3];
    const merge = (dragged: Node) => (_: unknown, other: Node) => {
      dragged.active = false;
      words(other).text += words(dragged).text;
      if (words(other).text.length < btArr.length) return;
      display(this.girl, 'charmed');
      right(other);
      // It doesn't hide her joy.
      goHome(other, 0.3);
    };
    for (const bt of btArr) {
      const meets = (node: Node) => onto(...btArr.filter(other => other.active))(node);
      drag(bt, meets, merge(bt), { ...inSight, back: 'never', miss: nothing });
    }
  }
}
