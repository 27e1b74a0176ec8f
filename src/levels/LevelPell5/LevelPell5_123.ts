import { click, display, level, listen, Node, press, right, wipe, wrong, wrongTap } from '../../level/words.ts';

/** Only the red bar on the sign keeps him out. */
export class LevelPell5_123 extends level({ toilet: Node, role: Node, mark: Node, collider: Node }) {
  openTouch() {
    const { toilet, role, mark } = this;
    press([toilet, role], wrong);
    const letIn = () => {
      display(toilet, 'open');
      display(role, 'relieved');
      right(mark, 2);
    };
    wipe(mark, letIn, { by: this.collider, step: 5, tap: wrongTap });
    listen(this.collider, { release: event => event.touch.isTap || click() });
  }
}
