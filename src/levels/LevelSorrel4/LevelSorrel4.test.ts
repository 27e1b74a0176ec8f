import { drag, hold, tap, tilt } from '../../engine/testing/play.ts';
import { solve } from '../../level/testing/solve.ts';

solve({
  LevelSorrel4_1: { wrong: tap('girl'), win: drag('curtain', 'girl'), or: drag('girl', 'curtain') },
  LevelSorrel4_2: { wrong: drag('shampoo', 'girl'), win: hold('girl', 1.6), or: tilt('face') },
  LevelSorrel4_3: {
    wrong: tap('girl'),
    win: ['bikini', 'shirt', 'skirt', 'socks', 'text2'].map(thing => drag(thing, 'girl')),
  },
  LevelSorrel4_4: { wrong: drag('woolen', 'body'), win: [drag([0, 270], [300, 0]), drag('dress', 'body')] },
  LevelSorrel4_5: { wrong: drag('dumbbell', 'girl'), win: drag('shirt', [0, 330]), or: drag('shirt', [150, 0]) },
  LevelSorrel4_6: { wrong: tap('滤镜'), win: drag('girl', [0, -90]), or: drag('girl', [0, 90]) },
  LevelSorrel4_7: {
    wrong: drag('skirt2', [0, 60]),
    win: [drag('skirt1', [0, 60]), drag('skirt2', [0, 60])],
    or: [drag('skirt2', [60, 0]), drag('skirt1', [-60, 0])],
  },
  LevelSorrel4_8: { wrong: drag('shirt', 'frame'), win: drag('textNode_2', 'frame') },
  LevelSorrel4_9: { wrong: tap('purple'), win: [drag('purple', 'red1'), drag('yellow', 'red1')] },
  LevelSorrel4_10: {
    wrong: hold('role', 1.2),
    win: [drag('curtain', [230, 0]), hold('role', 1.2), tap('copy')],
    or: [drag('curtain', [-90, 0]), hold('role', 1.2), tap('copy')],
    costly: 'silently',
  },
});
