import { drag } from '../../engine/testing/play.ts';
import { solve } from '../../level/testing/solve.ts';

solve({
  LevelPell7_12: { wrong: drag('pic2', [0, -200]), win: drag('pic1', [0, -240]) },
  LevelPell7_20: { wrong: drag('girl', 'bike'), win: drag('bike', [290, 0]) },
});
