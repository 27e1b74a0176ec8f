import { drag, tap, turn, wait } from '../../engine/testing/play.ts';
import { solve } from '../../level/testing/solve.ts';

solve({
  LevelSorrel18_11: {
    wrong: drag('candle3', [0, -60]),
    win: [
      drag('candle1', [-60, 190]),
      drag('candle2nd', [0, 190]),
      drag('candle3', [0, 190]),
      drag('candle4', [0, 190]),
      drag('candle5', [30, 190]),
      drag('text2', 'cake'),
    ],
  },
  LevelSorrel18_12: { wrong: tap('man'), win: turn('hand', 31) },
  LevelSorrel18_16: { wrong: tap('apple'), win: tap('grape') },
  LevelSorrel18_18: {
    wrong: drag('popcorn', 'boy'),
    win: [drag('hamburger1', 'bubble'), drag('hamburger2', 'mouth')],
  },
  LevelSorrel18_19: { wrong: drag('electricfan', 'boy'), win: drag('boy', [-300, 0]) },
  LevelSorrel18_8: {
    wrong: [tap([150, 194]), tap('btOK'), wait(0.5)],
    win: [tap([150, 194]), tap([-120, 38]), tap([150, -118]), tap('btOK')],
  },
  LevelSorrel18_30: { wrong: tap('boy'), win: [drag('eye2', [30, 0]), drag('eye3', [-30, 0])] },
});
