import { level, Node, pan, right, tap, tapDecoy } from '../../level/words.ts';

/** The train of puppies is longer than the screen, and the best seat is in its last carriage. */
export class LevelPell6_67 extends level({ dogs: Node }) {
  openTouch() {
    const [first, second, third, last, ...wagons] = this.dogs.children;
    // A finger that pulls the train along may begin on a dog.
    tapDecoy(first, second, third);
    // Whoever points at the price means the dog.
    tap([last, wagons[3]], event => right(event, 1.5));
    pan(this.dogs, { within: ({ x }) => Math.abs(x) <= first.width });
  }
}
