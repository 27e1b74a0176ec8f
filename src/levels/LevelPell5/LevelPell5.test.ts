import { drag, tap } from '../../engine/testing/play.ts';
import { solve } from '../../level/testing/solve.ts';

solve({
  LevelPell5_102: { wrong: tap('role'), win: drag('water_1', 'water_2') },
  LevelPell5_14: { wrong: tap('cloud'), win: [drag('face', [0, -200]), drag('sun', 'cloud')] },
  LevelPell5_117: { wrong: tap('role/0'), win: [drag([0, 200], [200, 0]), tap('role/1')] },
});
