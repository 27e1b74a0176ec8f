import { drag, tap } from '../../engine/testing/play.ts';
import { solve } from '../../level/testing/solve.ts';

solve({
  LevelPell3_80: { wrong: tap('house'), win: drag('cai', 'quan') },
});
