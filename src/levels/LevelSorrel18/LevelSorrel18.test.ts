import { drag, tap, wait } from '../../engine/testing/play.ts';
import { solve } from '../../level/testing/solve.ts';

solve({
  LevelSorrel18_8: {
    wrong: [tap([150, 194]), tap('btOK'), wait(0.5)],
    win: [tap([150, 194]), tap([-120, 38]), tap([150, -118]), tap('btOK')],
  },
  LevelSorrel18_30: { wrong: tap('boy'), win: [drag('eye2', [30, 0]), drag('eye3', [-30, 0])] },
});
