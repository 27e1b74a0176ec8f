import { atOnce, drag, hold, inTurn, rub, tap, taps, wait } from '../../engine/testing/play.ts';
import { count, enter } from '../../level/testing/handIn.ts';
import { solve } from '../../level/testing/solve.ts';

solve({
  LevelSorrel16_1: { wrong: drag('scissors', 'role'), win: rub('moneyCheckNode', 3) },
  // Which flower it is, is drawn by lot.
  LevelSorrel16_2: {
    costly: true,
    wrong: tap('flower3'),
    win: [1, 2, 3, 4, 5].map(number => hold(`flower${number}`, 1.5)),
  },
  LevelSorrel16_3: { wrong: tap('mermaid4'), win: drag('role', 'mermaid4', 1) },
  LevelSorrel16_4: { wrong: [tap('startBT'), wait(4.5), count(5)], win: [tap([0, 40]), wait(4.5), count(6)] },
  LevelSorrel16_5: { wrong: [wait(5), count(7)], win: [wait(5), count(10)] },
  LevelSorrel16_6: {
    costly: true,
    wrong: tap('face1'),
    win: [tap('face1'), tap('face2'), tap('face3'), wait(0.6), tap('icon')],
  },
  LevelSorrel16_7: {
    wrong: drag('checkNode', [-200, 0]),
    win: [drag([0, 260], [-300, 0]), drag('socket', 'checkNode')],
  },
  LevelSorrel16_8: { wrong: tap('man'), win: [taps(5, 'shelf'), wait(0.8), tap('man')] },
  LevelSorrel16_9: { wrong: tap('animal3'), win: drag('animal2', [-362, 262]), or: drag('animal2', 'animal1') },
  LevelSorrel16_10: { wrong: tap('bt2'), playsOut: 1.1, win: drag('dog', [-60, 0]) },
  LevelSorrel16_11: {
    wrong: tap('plant'),
    win: [drag('calendar1', [-80, 0]), drag('calendar1', [-80, 0])],
    or: [drag('calendar1', [0, 80]), drag('calendar1', [0, 80])],
  },
  LevelSorrel16_12: {
    wrong: tap('bt'),
    win: [tap('bt'), hold('rabbit', 7)],
    or: atOnce(hold('rabbit', 8), inTurn(wait(0.5), tap('bt'))),
  },
  LevelSorrel16_13: { wrong: tap('fish'), win: rub('fish', 4) },
  LevelSorrel16_14: { wrong: hold('btRight', 3), win: [hold('btBottom', 2), hold('btRight', 4), hold('btTop', 4)] },
  LevelSorrel16_15: { wrong: enter('WHO'), win: enter('SHADOWER') },
  LevelSorrel16_16: { wrong: tap('tiger3'), win: rub('tiger3/checkNode', 4) },
  LevelSorrel16_17: { wrong: tap('girl'), win: [drag([250, 200], [-340, 0]), drag('barbell', 'boy')] },
  LevelSorrel16_18: {
    wrong: drag('cake1', 'cake2'),
    win: [...[1, 2, 3, 4].map(each => drag(`cake${each}`, `role${each}`)), drag('cakeTitle', 'role5')],
  },
  LevelSorrel16_19: {
    wrong: tap('bt'),
    playsOut: 4.5,
    win: [tap('bt'), hold('finish', 9)],
    or: atOnce(hold('finish', 9), inTurn(wait(0.5), tap('bt'))),
  },
});

// With every knock the stand sways, so that one knocks on.
solve({
  LevelSorrel16_8: { costly: 'silently', win: [taps(2, 'shelf'), wait(1.5), taps(5, 'shelf'), wait(0.8), tap('man')] },
});
