import {
  animate,
  display,
  drag,
  goTo,
  inSight,
  isHidden,
  level,
  Node,
  nothing,
  right,
  tapDecoy,
} from '../../level/words.ts';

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
      // Fanned out, so that one sees all three.
      for (const [i, note] of notes.entries()) goTo(note, { x: 24 * (i - 1), y: 20 - 14 * i });
      right(boy);
    };
    drag(notes, isPaid, hush, { ...inSight, back: 'never', miss: nothing });
  }
}
