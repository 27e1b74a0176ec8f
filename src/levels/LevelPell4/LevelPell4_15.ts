import { display, level, Node, right, tap, wrong } from '../../level/words.ts';

/** The tallest stands at the very top of the sky: the sun. */
export class LevelPell4_15 extends level({ failArray: [Node], sunSprite: Node }) {
  openTouch() {
    tap(this.failArray, wrong, { at: 'end' });
    tap(
      this.sunSprite,
      event => {
        right(event);
        display(this.sunSprite, 'proud');
      },
      { at: 'end' },
    );
  }
}
