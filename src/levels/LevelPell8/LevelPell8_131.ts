import { decoy, display, drag, level, Node, onto, right } from '../../level/words.ts';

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
    const { role } = this;
    decoy(this.bg);
    drag(this.crab, onto(role), event => {
      this.text_1.active = this.text_2.active = true;
      display(role, 'role_2');
      display(this.boat, 'boat_2');
      right(event, 2);
    });
  }
}
