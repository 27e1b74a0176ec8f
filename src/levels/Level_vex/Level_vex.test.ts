import { tap } from '../../engine/testing/play.ts';
import { solve } from '../../level/testing/solve.ts';

solve({
  Level_vex3_13: { wrong: tap('toyBall'), win: tap('rect') },
});
