import { atOnce, drag, hold, inTurn, rub, tap, wait } from '../../engine/testing/play.ts';
import { solve } from '../../level/testing/solve.ts';

solve({
  LevelIP1_11: { wrong: tap('boy'), win: rub('textCheckNode'), or: drag('textCheckNode', [0, -150]) },
  LevelIP1_12: {
    wrong: tap('girl'),
    win: [drag('car1', [190, 0]), wait(0.2), drag('grass', [230, 0])],
    or: [drag('car1', [0, -190]), wait(0.2), drag('grass', [0, -200])],
  },
  LevelIP1_13: { wrong: tap('girl1'), win: atOnce(hold('girl1', 0.5), inTurn(wait(0.2), hold('girl2', 0.3))) },
  LevelIP1_14: { wrong: tap('cage2'), win: drag('key', 'lock') },
  LevelIP1_15: {
    wrong: drag('boy', [-200, 0]),
    win: [drag('cloud', [-200, 0]), drag('boy', [-200, 0])],
    or: [drag([50, 285], [200, 0]), drag('boy', [-200, 0])],
  },
});
