import { animate, display, drag, inSight, isHidden, level, Node, nothing, right, tapDecoy } from '../../level/words.ts';

/** One banknote over his mouth is not the most expensive way: it takes all three. */
export class LevelSorrel13_54 extends level({
  boy: Node,
  mouseNode: Node,
  money1: Node,
  money2: Node,
  money3: Node,
}) {
  openTouch() {
    const { boy, mouseNode } = this;
    const notes = [this.money1, this.money2, this.money3];
    animate(boy, ['boy', 'talking'], 0.5, { wrapMode: 'loop' });
    tapDecoy(boy);
    const isPaid = () => notes.every(note => isHidden(mouseNode, note));
    const hush = () => {
      display(boy, 'silent');
      right(boy);
    };
    drag(notes, isPaid, hush, { ...inSight, back: 'never', miss: nothing });
  }
}
