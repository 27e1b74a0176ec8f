import { display, dragDecoy, level, Node, press, right, tap, wrong } from '../../level/words.ts';

/** "If" drives the car: the prompt says so in its first word. */
export class LevelPell5_168 extends level({ car: Node, role: Node, circle: Node, question: Node }) {
  openTouch() {
    const { car, role, circle, question } = this;
    dragDecoy(car, ...role.children);
    press(question, wrong);
    tap(circle, event => {
      circle.opacity = 255;
      display(car, 'driven');
      right(event);
    });
  }
}
