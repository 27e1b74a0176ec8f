import { nodeAt } from '../../engine/scenes.ts';
import { drag, type Move, tap, wait } from '../../engine/testing/play.ts';
import { count } from '../../level/testing/handIn.ts';
import { solve } from '../../level/testing/solve.ts';

/** Waits until the hand points there, in clockwise degrees from the top. */
const pointsTo = (degrees: number): Move =>
  function* () {
    while (Math.abs(nodeAt('secondhand')!.rotation - degrees) > 1) yield;
  };

solve({
  LevelSorrel1_28: { wrong: count(3), win: [drag([-200, 250], [-100, 0]), count(5)] },
  LevelSorrel1_29: { wrong: tap('dog'), win: tap('destination') },
  LevelSorrel1_31: { wrong: tap('12:00'), win: tap('clock') },
  LevelSorrel1_43: { wrong: tap('C'), win: tap('type2') },
  LevelSorrel1_74: { wrong: tap('lower'), win: drag('pointNode', 'upper') },
  LevelSorrel1_75: { wrong: tap('mountain'), win: [tap('title/1'), tap('title2/1')] },
  LevelSorrel1_81: { wrong: [pointsTo(210), tap('bt')], win: [pointsTo(28), tap('bt')] },
  LevelSorrel1_82: {
    wrong: tap('post2'),
    win: [tap('like2'), tap('like3'), drag('postParent', [0, -220]), wait(1.2), tap('like1')],
    or: [tap('like2'), tap('like3'), drag([0, 200], [0, -220]), wait(1.2), tap('like1')],
  },
});
