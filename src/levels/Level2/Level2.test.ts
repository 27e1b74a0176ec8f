import { atOnce, drag, hold, inTurn, type Move, tap, taps, wait } from '../../engine/testing/play.ts';
import { write } from '../../level/testing/handIn.ts';
import { solve } from '../../level/testing/solve.ts';

/** Sets the four digits to the time of now, on a clock of so many hours. */
const tellTime = (hours: 12 | 24): Move =>
  function* (hand) {
    // The minute must not turn before OK is pressed.
    while (new Date().getSeconds() > 57) yield;
    const now = new Date();
    const shown = [now.getHours() % hours, now.getMinutes()].map(number => `${number}`.padStart(2, '0')).join('');
    const digits = [...shown].reverse().map((digit, place) => taps(Number(digit), `add${place}`));
    yield* inTurn(...digits, tap('ok'))(hand);
  };

const name = (...eggs: number[]) => eggs.map((egg, index) => drag(`label${index + 1}`, `bald${egg}`));
const pile = ['laptop', 'tablet', 'phone', 'table'].flatMap(item => [drag(item, [220, 0]), wait(0.4)]);

solve({
  Level2_3: { wrong: write('喜欢'), win: write('我好喜欢你') },
  Level2_8: {
    wrong: tap('Button3'),
    win: atOnce(hold('Button3', 0.5), hold('Button7', 0.5)),
    or: atOnce(hold('Button3', 1), inTurn(wait(0.5), hold('Button7', 0.3))),
  },
  Level2_11: { wrong: tap('diamond3'), win: drag('label1', 'label'), or: drag('label', 'label1') },
  Level2_15: { wrong: [taps(3, 'add3'), tap('ok'), taps(3, 'sub3')], win: tellTime(24), or: tellTime(12) },
  Level2_18: { wrong: tap('lip1'), win: tap('lip2') },
  Level2_21: { wrong: name(1, 2, 3, 4), win: name(1, 3, 4, 2) },
  Level2_23: { wrong: [tap('box1'), tap('ok')], win: [tap([0, 300]), tap('ok')] },
  Level2_27: { wrong: tap('laptop'), win: [...pile, tap('remotecontrol')] },
});
