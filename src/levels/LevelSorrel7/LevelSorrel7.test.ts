import { drag, spread, tap, turn } from '../../engine/testing/play.ts';
import { count } from '../../level/testing/answers.ts';
import { solve } from '../../level/testing/solve.ts';

solve({
  LevelSorrel7_23: { wrong: drag('clothes', [0, 200]), win: turn('hand1', -62) },
  LevelSorrel7_24: { wrong: tap('table'), win: [spread('headCheckNode'), count(7)] },
  LevelSorrel7_25: { wrong: tap('switchSpr'), win: drag('chest', [0, 120]) },
  LevelSorrel7_26: { wrong: drag('faceCheckNode', [0, -80]), win: drag('faceCheckNode', 'water') },
  LevelSorrel7_27: { wrong: turn('pionter', 90), win: turn('pionter', 45) },
});
