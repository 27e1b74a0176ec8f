import { animate, level, Node, once, right, spread, tap, wrong } from '../../level/words.ts';

/** Two tails and one head: these are two worms, and two fingers untangle them. */
export class LevelPell2_10 extends level({ earthworm: Node }) {
  openTouch() {
    const { earthworm } = this;
    tap(earthworm, wrong, { at: 'release', still: false });
    const untangle = once(event => {
      animate(earthworm, ['earthworm_2', 'earthworm_3', 'earthworm_4'], 0.3);
      right(event, 0.5);
    });
    spread(earthworm, untangle, { distance: 0, travel: 0 });
  }
}
