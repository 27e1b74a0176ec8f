import { display, level, Node, right } from '../../level/words.ts';
import { pullApart } from './parting.ts';

/** Paper gives way when both hands pull at it, each to its own side. */
export class LevelPell7_2 extends level({ envelope: Node }) {
  openTouch() {
    const { envelope } = this;
    pullApart(envelope, (pixels, event) => {
      envelope.scale = Math.min(envelope.scale + pixels / 1000, 1.2);
      if (envelope.scale < 1.1) return;
      display(envelope, 'envelope2');
      right(event, 2);
    });
  }
}
