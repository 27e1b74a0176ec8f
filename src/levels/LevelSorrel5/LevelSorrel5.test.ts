import { drag, tap } from '../../engine/testing/play.ts';
import { solve } from '../../level/testing/solve.ts';

solve({
  LevelSorrel5_121: { wrong: tap('girl1'), win: [drag([0, 200], [-300, 0]), tap('girl3')] },
});
