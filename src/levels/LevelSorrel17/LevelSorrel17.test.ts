import { drag, tap } from '../../engine/testing/play.ts';
import { solve } from '../../level/testing/solve.ts';

solve({
  LevelSorrel17_30: { wrong: tap('airplane'), win: tap('baby') },
  LevelSorrel17_31: { wrong: drag('meat', 'man'), win: drag('meat', 'fire') },
  LevelSorrel17_38: { wrong: tap('pumkin'), win: tap('cabbage') },
});
