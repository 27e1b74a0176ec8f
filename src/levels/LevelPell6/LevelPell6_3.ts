import { ask, click, display, level, listen, Node, right, TypedAnswer } from '../../level/words.ts';

/** A mirror shows the code the wrong way round. */
export class LevelPell6_3 extends level({ mirror: Node, textNum: TypedAnswer, ok: Node }) {
  openTouch() {
    listen(this.ok, { start: click });
    ask(this.textNum, 80812, spot => {
      display(this.mirror, 'solved');
      right(spot, 1.55);
    });
  }
}
