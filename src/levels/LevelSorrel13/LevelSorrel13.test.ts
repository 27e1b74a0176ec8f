import { drag, inTurn, rub, tap, type, wait } from '../../engine/testing/play.ts';
import { solve } from '../../level/testing/solve.ts';

/** Writes an answer and hands it in. */
const answer = (text: string) => inTurn(type('answer/editBox', text), tap('answer/ok'));

solve({
  LevelSorrel13_7: { wrong: answer('7'), win: answer('10') },
  LevelSorrel13_8: {
    wrong: tap('targetTitle'),
    win: [tap('startBt'), wait(0.7), tap('stopBt'), drag('targetTitle', 'pointLabel')],
  },
  LevelSorrel13_9: {
    wrong: drag('ball0', 'ball20'),
    win: [
      tap('btSprite'),
      rub('blackBt'),
      drag(
        'ball0',
        [1, -1, 1, -1, 1]
          .flatMap((way): [number, number][] => [
            [way * 400, 0],
            [0, -100],
          ])
          .slice(0, -1),
        5,
      ),
    ],
  },
  LevelSorrel13_10: { wrong: drag('paint1', 'car3'), win: drag('smallCar', 'redBox') },
  LevelSorrel13_43: { wrong: drag('clock', 'boyCheckNode'), win: drag('microphone', 'boyCheckNode') },
});
