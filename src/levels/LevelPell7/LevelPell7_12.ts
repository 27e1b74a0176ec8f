import { apart, display, drag, goTo, level, Node, right } from '../../level/words.ts';

/** Whoever paints a picture signs it, but the proof hangs on the wall behind it. */
export class LevelPell7_12 extends level({ pic1: Node, pic2: Node, pic3: Node, collider: Node, painter: Node }) {
  openTouch() {
    const { pic1, pic2, pic3, collider, painter } = this;
    drag([pic1, pic2, pic3], apart(pic1, collider), event => {
      goTo(pic1, { x: 130, y: -296 });
      display(painter, 'proud');
      right(event, 2);
    });
  }
}
