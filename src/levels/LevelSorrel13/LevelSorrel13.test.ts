import { drag } from '../../engine/testing/play.ts';
import { solve } from '../../level/testing/solve.ts';

solve({
  LevelSorrel13_43: { wrong: drag('clock', 'boyCheckNode'), win: drag('microphone', 'boyCheckNode') },
});
