import { decoy, display, drag, level, Node, onto, press, right, wrong } from '../../level/words.ts';

/** The only fish that can be caught is the one in the prompt. */
export class LevelPell6_13 extends level({ river: Node, fish: Node, collider: Node }) {
  openTouch() {
    const { river, fish, collider } = this;
    decoy(river);
    press(collider, wrong);
    drag(fish, onto(collider), event => {
      fish.active = false;
      display(collider, 'fed');
      right(event);
    });
  }
}
