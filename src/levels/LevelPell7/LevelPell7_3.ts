import { moveTo } from '../../engine/actions.ts';
import { decoy, display, level, Node, progress, right, tap, wrong } from '../../level/words.ts';

/** It always gets away to its other place, but it tires. */
export class LevelPell7_3 extends level({ girl: Node, mosquito: Node }) {
  openTouch() {
    const { girl, mosquito } = this;
    let left = 5;
    let refuge = { x: 100, y: 200 };
    decoy(girl);
    tap(mosquito, event => {
      if (--left === 0) {
        display(mosquito, 'mosquito2');
        // It drops onto the arm of the sofa.
        mosquito.run(moveTo(0.4, -190, -152));
        display(girl, 'glad');
        return right(event, 2);
      }
      [refuge, mosquito.position] = [mosquito.position, refuge];
      if (left < 3) display(mosquito, 'tired');
      progress(event);
      wrong(event);
    });
  }
}
