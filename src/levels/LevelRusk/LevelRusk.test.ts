import { drag, tap, tilt, turn } from '../../engine/testing/play.ts';
import { write } from '../../level/testing/handIn.ts';
import { solve } from '../../level/testing/solve.ts';

solve({
  LevelRusk3_7: {
    wrong: tap('tiger1'),
    win: drag('titleChickenLeg', 'plate2'),
    or: [drag('imageChickenLeg', 'plate2'), drag('titleChickenLeg', 'plate1')],
  },
  LevelRusk4_28: { wrong: tap('phone'), win: tilt('face') },
  LevelRusk4_51: { wrong: tap('equationLeft'), win: drag('rotate3', [0, 220]), or: turn('rotate3', 230) },
  // A zero that is dropped elsewhere comes home for free.
  LevelRusk4_58: { wrong: write('9'), win: [drag('zeroup', 'baker'), drag('zeroup', 'correctRect')] },
  LevelRusk4_67: { wrong: drag('pen', [0, -150]), win: tilt('right') },
});
