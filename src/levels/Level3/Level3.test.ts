import { atOnce, drag, tap, wait } from '../../engine/testing/play.ts';
import { count } from '../../level/testing/handIn.ts';
import { solve } from '../../level/testing/solve.ts';

solve({
  Level3_3: { wrong: tap('pig1'), win: [drag('pig1', [120, 0]), drag('pig2', [-120, 0]), tap('pig2')] },
  Level3_5: { wrong: count(4), win: count(0), or: tap('ok') },
  Level3_6: {
    wrong: tap('bat1'),
    // One ball alone falls for nothing, and costs nothing.
    win: [drag('bat1', [-120, 0]), wait(2.2), atOnce(drag('bat1', [-120, 0]), drag('bat2', [120, 0]))],
  },
});
