import { moveTo, scaleTo, together } from '../../engine/actions.ts';
import { closerTo, combine, decoy, display, drag, level, Node, right } from '../../level/words.ts';

/** Princes come for princesses who sleep, or seem to: so she needs the apple of the fairy tale, and somebody has to prepare it. */
export class LevelPell8_26 extends level({
  duck: Node,
  role: Node,
  poisonous: Node,
  ring: Node,
  apple: Node,
  prince: Node,
}) {
  openTouch() {
    const { duck, role, poisonous, apple, prince } = this;
    // Pulling at him doesn't bring him any faster.
    decoy(prince);
    combine(apple, poisonous, () => {
      poisonous.active = false;
      display(apple, 'apple_2');
    });
    // The fairy tale works neat as well.
    const isFed = () => closerTo(role, prince, duck)(poisonous.active ? poisonous : apple);
    drag([duck, poisonous, this.ring, apple], isFed, event => {
      apple.active = poisonous.active = false;
      display(role, 'role_2');
      display(prince, 'prince_2');
      prince.run(together(moveTo(1, role.x, role.y), scaleTo(1, 1)));
      right(event, 2);
    });
  }
}
