import { moveBy, moveTo, sequence } from '../../engine/actions.ts';
import { between, carrying, decoy, level, listen, Node, right } from '../../level/words.ts';

/** The gate is locked; but the girl's hair is long enough, once somebody pulls it down. */
export class LevelPell8_12 extends level({ house: Node, boy: Node, hair: Node, collider: Node }) {
  openTouch() {
    const { boy, hair, house, collider } = this;
    decoy(boy, house);
    const pullOut = carrying([hair], {
      along: 'y',
      within: between({ yMin: -300, yMax: -20 }),
      moved(event) {
        if (hair.y >= -290) return;
        right(event, 2);
        boy.run(sequence(moveTo(0.5, 62, boy.y), moveBy(1.2, 0, 150)));
      },
    });
    for (const braid of [hair, collider]) listen(braid, { move: pullOut });
  }
}
