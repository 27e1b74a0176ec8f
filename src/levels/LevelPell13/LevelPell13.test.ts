import { drag, tap } from '../../engine/testing/play.ts';
import { solve } from '../../level/testing/solve.ts';

/** Whatever is to be found has to be framed rather exactly. */
const searching = {
  wrong: tap('girl'),
  beside: 12,
  win: drag('point', ['bracelet', 'coin', 'gem', 'ring'], 3),
};

solve({
  LevelPell13_21: searching,
  LevelPell13_22: searching,
  LevelPell13_23: searching,
  LevelPell13_24: searching,
  LevelPell13_25: searching,
});
