import { display, keepTouches, level, Node, press, right, tap, wrong } from '../../level/words.ts';

/** What comes after the mountain, and after the sea? In both questions the same little word. */
export class LevelSorrel1_75 extends level({ itemArray: [Node], label0Array: [Node], others: [Node] }) {
  openTouch() {
    const { itemArray, label0Array } = this;
    press(itemArray, wrong);
    // Or a tap on one of them would count for the little word beside it.
    for (const other of this.others) keepTouches(other);
    const found = new Set<Node>();
    for (const word of label0Array)
      tap(
        word,
        () => {
          word.color = '#ff0000';
          found.add(word);
          if (found.size < label0Array.length) return;
          display(itemArray[0], 'found');
          right(word);
        },
        { at: 'start' },
      );
  }
}
