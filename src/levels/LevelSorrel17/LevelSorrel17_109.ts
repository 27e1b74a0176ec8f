import { moveBy } from '../../engine/actions.ts';
import { between, display, level, Node, overlap, pull, right, tap, wrong } from '../../level/words.ts';

/** The carrot won't come out of the ground, but the ground comes off the carrot. */
export class LevelSorrel17_109 extends level({ balloons: Node, carrot: Node, ground: Node }) {
  openTouch() {
    const { balloons, carrot, ground } = this;
    tap([carrot, balloons], wrong, { at: 'release' });
    pull(ground, {
      along: 'y',
      within: between({ yMax: ground.y }),
      moved: () => {
        if (overlap(ground, carrot)) return;
        right(carrot);
        display(balloons, 'rising');
        carrot.run(moveBy(1, 0, 120));
      },
    });
  }
}
