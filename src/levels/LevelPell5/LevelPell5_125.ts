import { scaleTo } from '../../engine/actions.ts';
import {
  almost,
  decoy,
  display,
  displayFor,
  drag,
  goTo,
  level,
  Node,
  onto,
  press,
  right,
  wrong,
} from '../../level/words.ts';

/** His own feet won't go up there. The one in the prompt will. */
export class LevelPell5_125 extends level({
  role: Node,
  joLab: Node,
  leftJo: Node,
  rightJo: Node,
  collider: Node,
}) {
  openTouch() {
    const { role, joLab, collider } = this;
    decoy(role);
    const lift = (foot: Node, picture: string) =>
      press(foot, event => {
        wrong(event);
        displayFor(0.6, role, picture);
      });
    lift(this.leftJo, 'role_2');
    lift(this.rightJo, 'role_3');
    drag(
      joLab,
      onto(...collider.children),
      (event, shoulder) => {
        goTo(joLab, shoulder);
        joLab.run(scaleTo(0.2, 1.4));
        display(role, 'proud');
        right(event, 1.55);
      },
      { tap: almost(joLab) },
    );
  }
}
