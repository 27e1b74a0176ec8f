import { drag, tap } from '../../engine/testing/play.ts';
import { solve } from '../../level/testing/solve.ts';

solve({
  LevelOther1_7: { wrong: tap('north'), win: tap('west') },
  LevelOther2_7: { wrong: tap('item3'), win: drag('item1', [-340, 0]) },
});
