import { level, Node, press, right, tap, wrong } from '../../level/words.ts';

/** What comes after the mountain, and after the sea? In both questions the same little word. */
export class LevelSorrel1_75 extends level({ itemArray: [Node], label0Array: [Node] }) {
  openTouch() {
    const { itemArray, label0Array } = this;
    press(itemArray, wrong);
    const found = new Set<Node>();
    for (const word of label0Array)
      tap(
        word,
        () => {
          word.color = '#ff0000';
          found.add(word);
          if (found.size === label0Array.length) right(word);
        },
        { at: 'start' },
      );
  }
}
