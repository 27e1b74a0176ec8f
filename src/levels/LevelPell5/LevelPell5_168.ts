import { display, dragDecoy, level, Node, right, tap } from '../../level/words.ts';

/** "If" drives the car: the prompt says so in its first word. */
export class LevelPell5_168 extends level({ car: Node, role: Node, circle: Node }) {
  openTouch() {
    const { car, role, circle } = this;
    dragDecoy(car, ...role.children);
    tap(circle, event => {
      circle.opacity = 255;
      display(car, 'driven');
      right(event);
    });
  }
}
