import { drag, goTo, level, Node, right, takenOff } from '../../level/words.ts';

/** One of the ducks is a hen: whatever one drags away, it has to be the mask from her head. */
export class LevelPell8_14 extends level({
  fish: Node,
  frog: Node,
  duck: Node,
  eggs: Node,
  duck_head: Node,
}) {
  openTouch() {
    const animals = [this.fish, this.frog, this.duck, this.eggs, this.duck_head];
    drag(
      animals,
      () => takenOff(this.duck_head),
      event => {
        // It drifts between the swimmers, and hides none of them.
        goTo(this.duck_head, { x: -190, y: 110 });
        right(event, 1.5);
      },
    );
  }
}
