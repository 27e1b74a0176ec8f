import { animate, display, level, Node, right, tap, wrong } from '../../level/words.ts';

/** They are all faster than the snail, but for one that never moves at all. */
export class LevelSorrel1_29 extends level({ itemArray: [Node], snail: Node }) {
  openTouch() {
    const [destination, ...runners] = this.itemArray;
    animate(this.snail, ['snail1', 'snail2'], 0.5, { wrapMode: 'loop' });
    tap(runners, wrong, { at: 'start' });
    tap(
      destination,
      event => {
        display(destination, 'dozing');
        right(event);
      },
      { at: 'start' },
    );
  }
}
