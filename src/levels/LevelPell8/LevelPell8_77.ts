import { decoy, display, knock, level, Node, right, showFor } from '../../level/words.ts';

/** No nudge wakes him. But his neighbour is the night watchman, with a gong on his back. */
export class LevelPell8_77 extends level({ tortoise_1: Node, tortoise_2: Node, effective: Node }) {
  openTouch() {
    const { tortoise_1: sleeper, tortoise_2: watchman, effective: clang } = this;
    decoy(sleeper);
    knock(
      watchman,
      3,
      event => {
        clang.stop();
        clang.active = true;
        display(sleeper, 'awake');
        right(event, 1.55);
      },
      {
        counted(taps) {
          display(sleeper, taps ? 'stirring' : 'asleep');
          if (taps) showFor(0.15, clang);
        },
      },
    );
  }
}
