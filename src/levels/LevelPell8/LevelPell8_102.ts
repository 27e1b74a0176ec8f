import { moveBy, sequence, turnBy } from '../../engine/actions.ts';
import { decoy, display, goTo, level, lost, Node, overlap, right, tap, wield, wrong } from '../../level/words.ts';

/** Nobody outpulls an elephant. But what counts is where the red ribbon hangs. */
export class LevelPell8_102 extends level({ role: Node, cloth: Node, button: Node, line_right: Node }) {
  openTouch() {
    const { role, cloth, button, line_right } = this;
    decoy(role);
    const drift = () => {
      role.run(moveBy(0.2, -2, 0));
      if (role.x >= -100) return;
      this.cancel(drift);
      lost(cloth);
    };
    this.every(0.2, drift);
    // However hard the mouse pulls, it only makes the elephant sway.
    const heave = () => role.run(sequence(turnBy(0.05, 2), turnBy(0.05, -2)));
    tap(button, () => {
      heave();
      if (role.x < 20) role.run(moveBy(0.1, 2, 0));
    });
    // It may also be the line that comes to the ribbon.
    wield(
      [cloth, line_right],
      () => {
        if (!overlap(cloth.children[0], line_right)) return;
        this.cancel(drift);
        display(role, 'beaten');
        // The rope goes slack, and the ribbon swings well past the line.
        goTo(role, { x: 100, y: role.y }, 0.2);
        goTo(cloth, { x: 155, y: cloth.y }, 0.2);
        right(cloth, 1.55);
      },
      { along: 'x', miss: () => wrong(cloth) },
    );
  }
}
