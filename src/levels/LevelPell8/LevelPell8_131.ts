import { decoy, display, drag, goTo, level, Node, onto, right } from '../../level/words.ts';

/** The ferryman would come, if only somebody screamed. The swimmer has no breath left, but the crab has claws. */
export class LevelPell8_131 extends level({
  bg: Node,
  boat: Node,
  role: Node,
  crab: Node,
  text_1: Node,
  text_2: Node,
}) {
  openTouch() {
    const { role, boat } = this;
    decoy(this.bg);
    // Pinched himself, the ferryman wakes without a scream.
    drag(this.crab, onto(role, boat), (event, pinched) => {
      this.text_1.active = this.text_2.active = pinched === role;
      if (pinched === role) goTo(this.crab, { x: -150, y: -170 });
      display(role, 'role_2');
      display(boat, 'boat_2');
      right(event, 2);
    });
  }
}
