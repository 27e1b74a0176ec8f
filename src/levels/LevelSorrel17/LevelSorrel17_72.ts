import { type Act, Choice, decoy, display, level, Node, right, tap } from '../../level/words.ts';

/** The friend across the river sends a signal with windows; the same one has to go back. */
export class LevelSorrel17_72 extends level({ icon: Node, boy: Node, squareArr: [Node] }) {
  openTouch() {
    const { icon, squareArr } = this;
    decoy(icon);
    const dark = new Choice(squareArr, {
      show: (square, isDark) => {
        square.opacity = isDark ? 0 : 255;
      },
    });
    const signal: Act = event => {
      dark.toggle(event);
      if (!dark.is(0, 5)) return;
      display(icon, 'answered');
      display(this.boy, 'glad');
      right(this.node);
    };
    // Curtains are also drawn.
    tap(squareArr, signal, { at: 'release' });
  }
}
