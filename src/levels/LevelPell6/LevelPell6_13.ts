import { type Act, decoy, display, drag, isOn, level, Node, onto, press, right, wrong } from '../../level/words.ts';

/** The only fish that can be caught is the one in the prompt. */
export class LevelPell6_13 extends level({ river: Node, fish: Node, collider: Node }) {
  openTouch() {
    const { river, fish, collider } = this;
    decoy(river);
    const feed: Act = event => {
      fish.active = false;
      display(collider, 'fed');
      right(event);
    };
    // Who points at it has found it, and so has who sends the kitten there.
    drag(fish, onto(collider), feed, { tap: feed });
    press(collider, event => (isOn(event, fish) ? feed : wrong)(event));
  }
}
