import { between, decoy, level, Node, pull, right } from '../../level/words/pell.ts';

/** The gate is locked; but the girl's hair is long enough, once somebody pulls it down. */
export class LevelPell8_12 extends level({ house: Node, boy: Node, hair: Node, collider: Node }) {
  openTouch() {
    decoy(this.boy, this.house);
    pull(this.hair, {
      along: 'y',
      by: this.collider,
      within: between({ yMin: -300, yMax: -20 }),
      moved: event => this.hair.y < -290 && right(event, 2),
    });
  }
}
