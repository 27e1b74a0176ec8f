import { atOnce, drag, tap } from '../../engine/testing/play.ts';
import { count } from '../../level/testing/answers.ts';
import { solve } from '../../level/testing/solve.ts';

solve({
  Level3_3: { wrong: tap('pig1'), win: [drag('pig1', [120, 0]), drag('pig2', [-120, 0]), tap('pig2')] },
  Level3_5: { wrong: count(4), win: count(0), or: tap('ok') },
  Level3_6: { wrong: drag('bat1', [-120, 0]), win: atOnce(drag('bat1', [-120, 0]), drag('bat2', [120, 0])) },
});
