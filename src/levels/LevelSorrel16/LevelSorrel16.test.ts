import { drag, hold, rub, tap, wait } from '../../engine/testing/play.ts';
import { solve } from '../../level/testing/solve.ts';

/** Types letters on the keypad. */
const keys = (text: string) => [...text].map(letter => tap(`keypad/key${letter}`));

solve({
  LevelSorrel16_13: { wrong: tap('fish'), win: rub('fish', 4) },
  LevelSorrel16_14: {
    wrong: hold('btRight', 3),
    win: [hold('btBottom', 2), hold('btRight', 4), hold('btTop', 4)],
  },
  LevelSorrel16_15: {
    wrong: [...keys('WHO'), tap('keypad/ok')],
    win: [tap('keypad/clear'), ...keys('SHADOWER'), tap('keypad/ok')],
  },
  LevelSorrel16_16: { wrong: tap('tiger3'), win: rub('tiger3/checkNode', 4) },
  LevelSorrel16_17: { wrong: tap('girl'), win: [drag([250, 200], [-340, 0]), drag('barbell', 'boy')] },
  LevelSorrel16_18: {
    wrong: drag('cake1', 'cake2'),
    win: [...[1, 2, 3, 4].map(each => drag(`cake${each}`, `role${each}`)), drag('cakeTitle', 'role5')],
  },
  LevelSorrel16_19: { wrong: [tap('bt'), wait(5)], win: [tap('bt'), hold('finish', 9)] },
});
