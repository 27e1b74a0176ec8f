import { decoy, display, level, Node, right, tap } from '../../level/words.ts';

/** Nobody has to choose a puppy: without water they are all saved. */
export class LevelPell6_69 extends level({ pool: Node, cover: Node, children: Node }) {
  openTouch() {
    decoy(this.pool);
    tap(this.cover, event => {
      display(this.pool, 'pool2');
      display(this.cover, 'cover_open');
      display(this.children, 'relieved');
      right(event, 1.5);
    });
  }
}
