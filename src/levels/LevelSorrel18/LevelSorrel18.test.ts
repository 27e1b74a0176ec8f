import { drag, tap, taps, wait } from '../../engine/testing/play.ts';
import { solve } from '../../level/testing/solve.ts';

solve({
  LevelSorrel18_4: {
    wrong: tap('circle1'),
    win: [drag('circle1', [0, 90]), drag('circle3', [-60, -120]), drag('circle4', [60, -120])],
    costly: 'silently',
  },
  LevelSorrel18_6: { wrong: drag('car5', 'checkNode'), win: [drag('car4', [40, 0]), drag('car5', 'checkNode')] },
  LevelSorrel18_7: {
    wrong: tap('boy'),
    win: [drag('alcohol', 'num'), wait(0.9), tap('boy')],
  },
  LevelSorrel18_8: {
    wrong: [tap([150, 194]), tap('btOK')],
    win: [tap([150, 194]), tap([-120, 38]), tap([150, -118]), tap('btOK')],
  },
  LevelSorrel18_11: {
    wrong: [drag('candle3', [0, -60]), drag('text2', 'cake')],
    win: [
      drag('candle1', [-60, 190]),
      drag('candle2nd', [0, 190]),
      drag('candle3', [0, 190]),
      drag('candle4', [0, 190]),
      drag('candle5', [30, 190]),
      drag('text2', 'cake'),
    ],
  },
  LevelSorrel18_12: { wrong: tap('man'), win: drag([-75, -180], 'board2') },
  LevelSorrel18_16: { wrong: tap('apple'), win: tap('grape') },
  LevelSorrel18_18: {
    wrong: drag('popcorn', 'boy'),
    win: [drag('hamburger1', 'bubble'), drag('hamburger2', 'mouth')],
  },
  LevelSorrel18_19: { wrong: drag('electricfan', 'boy'), win: drag('boy', [-300, 0]) },
  LevelSorrel18_21: { wrong: tap('ok'), win: [taps(20, 'add'), tap('ok')] },
  LevelSorrel18_22: {
    wrong: [tap([0, 152]), tap('btOK')],
    win: [tap([0, 152]), tap([-108, -124]), tap('btOK')],
  },
  LevelSorrel18_25: {
    wrong: tap('bt'),
    win: [drag('tiger', 'fox'), wait(0.2), tap('bt')],
    or: [drag('fox', 'tiger'), wait(0.3), tap('bt')],
  },
  LevelSorrel18_26: { wrong: tap('boy'), win: [drag('cushion1', 'checkNode'), wait(0.3), tap('boy')] },
  LevelSorrel18_30: { wrong: tap('boy'), win: [drag('eye2', [30, 0]), drag('eye3', [-30, 0])] },
});
