import { drag, inTurn, tap } from '../../engine/testing/play.ts';
import { solve } from '../../level/testing/solve.ts';

const tapAll = (...names: string[]) => inTurn(...names.map(tap));

solve({
  Level_vex1_15: {
    wrong: tapAll('label1', 'label2', 'label3', 'label4', 'label5'),
    win: tapAll('five', 'label1', 'label2', 'label3', 'label4'),
  },
  Level_vex1_19: { wrong: tap('button'), win: drag('arrow', 'button') },
  Level_vex3_13: { wrong: tap('toyBall'), win: tap('rect') },
  Level_vex5_8: {
    wrong: [tap('rabbit1'), tap('duck1')],
    win: tapAll('rabbit1', 'rabbit2', 'rabbit3', 'rabbit4', 'rabbit5', 'rabbit6', 'title1'),
  },
});
