import { decoy, display, level, Node, right, tap } from '../../level/words.ts';

/** Why queue? There is a phone in the bag, and on it an app that sells tickets. */
export class LevelPell8_15 extends level({
  mobile: Node,
  person: Node,
  role: Node,
  software: Node,
  tickets: Node,
  collider: Node,
  colliders: Node,
}) {
  openTouch() {
    const { mobile, person, role } = this;
    const look = (atPhone: boolean) => () => {
      mobile.active = atPhone;
      person.active = role.active = !atPhone;
    };
    decoy(this.tickets, person, role, ...this.colliders.children);
    tap(this.collider, look(true));
    tap(mobile, look(false));
    tap(this.software, event => {
      right(event, 1.5);
      this.after(0.5, () => {
        look(false)();
        display(role, 'served');
        display(person, 'amazed');
      });
    });
  }
}
