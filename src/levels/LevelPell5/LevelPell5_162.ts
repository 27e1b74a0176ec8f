import { moveBy } from '../../engine/actions.ts';
import { display, dragDecoy, jerked, level, Node, right, wield } from '../../level/words.ts';

/** The dog leaves her alone as soon as something flies off that is worth running after. */
export class LevelPell5_162 extends level({ animal: Node }) {
  openTouch() {
    const [dog, reader, slipper, shuttlecock] = this.animal.children;
    dragDecoy(dog, reader, slipper);
    wield(shuttlecock, event => {
      const [across, up] = [jerked(event, 'right'), jerked(event, 'up')];
      // On the left is the wall, and below the grass.
      const isStopped = across <= 0 && up <= -across;
      if (isStopped || Math.hypot(across, up) <= 15) return;
      display(dog, 'chasing');
      display(reader, 'undisturbed');
      for (const runner of [shuttlecock, dog]) runner.run(moveBy(2, 1000, 0));
      right(event, 2.5);
    });
  }
}
