import { level, Node, right, tap, wrong } from '../../level/words.ts';

/** Eleven fluffy birds, but one of them has a flat bill. */
export class LevelPell4_14 extends level({ okBtn: [Node], failBtn: [Node], circle: Node }) {
  openTouch() {
    tap(this.failBtn, wrong, { at: 'end' });
    tap(
      this.okBtn,
      event => {
        this.circle.active = true;
        right(event, 1.55);
      },
      { at: 'end' },
    );
  }
}
