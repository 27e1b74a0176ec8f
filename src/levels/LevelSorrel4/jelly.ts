import { scaleTo, sequence } from '../../engine/actions.ts';
import { type Node, theLevel } from '../../level/words.ts';

/** It quivers like jelly, now and then. */
export const jelly = (thing: Node) =>
  theLevel().every(4, () =>
    thing.run(
      sequence(
        scaleTo(0.06, 0.63, 1.3),
        scaleTo(0.12, 1.1, 0.8),
        scaleTo(0.07, 0.8, 1.1),
        scaleTo(0.07, 1.1, 0.95),
        scaleTo(0.07, 1),
      ),
    ),
  );
