import { nodeAt } from '../../engine/scenes.ts';
import { drag, type Move, tap, wait } from '../../engine/testing/play.ts';
import { solve } from '../../level/testing/solve.ts';

/** Waits until the hand points there, in clockwise degrees from the top. */
const pointsTo = (degrees: number): Move =>
  function* () {
    while (Math.abs(nodeAt('secondhand')!.rotation - degrees) > 1) yield;
  };

solve({
  LevelSorrel1_29: { wrong: tap('dog'), win: tap('destination') },
  LevelSorrel1_31: { wrong: tap('12:00'), win: tap('clock') },
  LevelSorrel1_43: { wrong: tap('C'), win: tap('type2') },
  LevelSorrel1_81: { wrong: [pointsTo(210), tap('bt')], win: [pointsTo(28), tap('bt')] },
  LevelSorrel1_82: {
    wrong: tap('post2'),
    win: [tap('like2'), tap('like3'), drag('postParent', [0, -220]), wait(1.2), tap('like1')],
  },
});
