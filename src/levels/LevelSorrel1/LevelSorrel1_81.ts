import { bearing, display, eachFrame, level, Node, right, stir, tap, wrong } from '../../level/words.ts';

/** There is a 7 on the dial, and one in the prompt: that one is meant. */
export class LevelSorrel1_81 extends level({ clock: Node, secondhand: Node, bt: Node, titleLabel: Node }) {
  openTouch() {
    const { secondhand, titleLabel } = this;
    // The hand points straight up when it isn't turned.
    const way = bearing(secondhand.worldPoint(), titleLabel.worldPoint()) + 90;
    const missesBy = () => Math.abs(((secondhand.rotation - way + 540) % 360) - 180);
    eachFrame(seconds => {
      secondhand.rotation = (secondhand.rotation + 36 * seconds) % 360;
    });
    tap(titleLabel, () => stir(titleLabel));
    tap(
      this.bt,
      event => {
        if (missesBy() >= 5) return wrong(event);
        titleLabel.color = '#f2604a';
        display(this.clock, 'glad');
        right(event);
      },
      { at: 'start' },
    );
  }
}
