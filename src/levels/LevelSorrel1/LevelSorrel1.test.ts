import { tap } from '../../engine/testing/play.ts';
import { solve } from '../../level/testing/solve.ts';

solve({
  LevelSorrel1_43: { wrong: tap('C'), win: tap('type2') },
});
