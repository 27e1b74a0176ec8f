import { drag, tap } from '../../engine/testing/play.ts';
import { solve } from '../../level/testing/solve.ts';

solve({
  LevelSorrel15_1: {
    wrong: tap('pants'),
    win: [drag([200, -100], [360, 0]), tap('hat')],
    or: [drag([200, -100], [360, 0]), drag('hat', 'head')],
  },
});

// Pointing at the thief is as good.
solve({ LevelSorrel15_1: { win: [drag([200, -100], [360, 0]), tap('gull')] } });
