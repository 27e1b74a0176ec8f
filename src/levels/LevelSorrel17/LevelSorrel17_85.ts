import { type Act, decoy, display, level, Node, right, tap } from '../../level/words.ts';

/** The soup is full of letters, but the F swims in the prompt. */
export class LevelSorrel17_85 extends level({ icon: Node, titleF: Node }) {
  openTouch() {
    decoy(this.icon);
    const find: Act = event => {
      right(event);
      this.titleF.color = '#ff0000';
      display(this.icon, 'served');
    };
    // Some want to drag it into the soup.
    tap(this.titleF, find, { at: 'release' });
  }
}
