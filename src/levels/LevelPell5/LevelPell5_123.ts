import { click, display, level, Node, press, right, wipe, wrong } from '../../level/words.ts';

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
    wipe(mark, letIn, { by: this.collider, step: 5, release: click, tap: wrong });
  }
}
