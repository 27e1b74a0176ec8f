import { moveTo } from '../../engine/actions.ts';
import { click, level, Node, right, type TouchEvent, tap, wrong } from '../../level/words.ts';

/** Wherever the sun goes, this clock won't follow. */
export class LevelSorrel1_31 extends level({ clock: Node, sun: Node }) {
  openTouch() {
    const { sun } = this;
    tap(
      this.clock,
      event => {
        sun.run(moveTo(0.8, -sun.x, sun.y));
        right(event);
      },
      { at: 'start' },
    );
  }

  clickBt(event: TouchEvent) {
    click();
    wrong(event);
  }
}
