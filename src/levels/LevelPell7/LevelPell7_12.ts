import { apart, display, drag, level, Node, right } from '../../level/words.ts';

/** Whoever paints a picture signs it, but the proof hangs on the wall behind it. */
export class LevelPell7_12 extends level({ pic1: Node, pic2: Node, pic3: Node, collider: Node, painter: Node }) {
  openTouch() {
    drag([this.pic1, this.pic2, this.pic3], apart(this.pic1, this.collider), event => {
      display(this.painter, 'proud');
      right(event, 2);
    });
  }
}
