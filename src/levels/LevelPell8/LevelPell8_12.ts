import { call, moveBy, moveTo, sequence } from '../../engine/actions.ts';
import { between, carrying, decoy, display, level, listen, Node, right } from '../../level/words.ts';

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
        const grasp = call(() => display(boy, 'climbing'));
        boy.run(sequence(moveTo(0.5, -18, boy.y), grasp, moveBy(1.2, 0, 110)));
      },
    });
    for (const braid of [hair, collider]) listen(braid, { move: pullOut });
  }
}
