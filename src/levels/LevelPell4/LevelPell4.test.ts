import { drag, tap } from '../../engine/testing/play.ts';
import { solve } from '../../level/testing/solve.ts';

solve({
  LevelPell4_6: { wrong: tap('elevator'), win: drag('collider_1', 'elevator') },
  LevelPell4_14: { wrong: tap('answer11'), win: tap('answer10') },
  LevelPell4_15: { wrong: tap('giraffe'), win: tap('sunSprite') },
  LevelPell4_16: { wrong: tap('tree'), win: drag('sun', [-110, 0]), or: drag('sun', [60, -300]) },
});
