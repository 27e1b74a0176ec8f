import { moveBy, moveTo, sequence } from '../../engine/actions.ts';
import { between, decoy, level, Node, pull, right } from '../../level/words.ts';

/** The gate is locked; but the girl's hair is long enough, once somebody pulls it down. */
export class LevelPell8_12 extends level({ house: Node, boy: Node, hair: Node, collider: Node }) {
  openTouch() {
    const { boy, hair, house, collider } = this;
    decoy(boy, house);
    pull(hair, {
      along: 'y',
      by: collider,
      within: between({ yMin: -300, yMax: -20 }),
      moved(event) {
        if (hair.y >= -290) return;
        right(event, 2);
        boy.run(sequence(moveTo(0.5, 62, boy.y), moveBy(1.2, 0, 150)));
      },
    });
  }
}
