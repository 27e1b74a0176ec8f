import { spread, tap, wait } from '../../engine/testing/play.ts';
import { solve } from '../../level/testing/solve.ts';

solve({
  LevelPell2_4: { wrong: tap('badboy'), win: [tap('hand'), wait(0.2), tap('badboy')] },
  LevelPell2_10: { wrong: tap('earthworm'), win: spread('earthworm'), or: spread('earthworm', 380, 440) },
});
