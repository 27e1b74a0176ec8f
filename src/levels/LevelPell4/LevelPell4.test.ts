import { tap } from '../../engine/testing/play.ts';
import { solve } from '../../level/testing/solve.ts';

solve({
  LevelPell4_15: { wrong: tap('giraffe'), win: tap('sunSprite') },
});
