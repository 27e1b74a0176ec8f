import { drag, tap } from '../../engine/testing/play.ts';
import { solve } from '../../level/testing/solve.ts';

solve({
  LevelSorrel18_30: { wrong: tap('boy'), win: [drag('eye2', [30, 0]), drag('eye3', [-30, 0])] },
});
