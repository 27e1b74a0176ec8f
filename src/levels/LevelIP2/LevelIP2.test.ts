import { atOnce, drag, hold, inTurn, pinch, rub, shake, spread, tap, taps, wait } from '../../engine/testing/play.ts';
import { solve } from '../../level/testing/solve.ts';
import { strokes, toAndFro } from '../../level/testing/things.ts';

solve({
  LevelIP2_6: {
    wrong: drag('pig1', [120, 0]),
    win: atOnce(drag([-50, -250], [-110, 0]), drag([50, -250], [-110, 0])),
    or: atOnce(drag([-50, -250], [0, 260]), drag([50, -250], [0, 260])),
  },
  LevelIP2_7: { wrong: tap('pig'), win: drag('title2', [0, 200]), or: drag('title2', [190, 0]) },
  LevelIP2_8: { wrong: tap('mother'), win: rub('pig') },
  LevelIP2_9: { wrong: drag('tablecloth', 'cake'), win: drag('tablecloth', 'eyeCheckNode') },
  LevelIP2_10: { wrong: drag('pig', 'river'), win: rub('pig') },
  LevelIP2_11: { wrong: tap('boy'), win: rub('textCheckNode'), or: drag('textCheckNode', [0, -150]) },
  LevelIP2_12: {
    wrong: tap('man'),
    win: [drag('car1', [-200, 0]), wait(0.2), drag('grass', [-220, 0])],
  },
  LevelIP2_13: { wrong: tap('girl2'), win: atOnce(hold('girl1', 0.5), inTurn(wait(0.2), hold('girl2', 0.3))) },
  LevelIP2_14: { wrong: tap('cage2'), win: drag('key', 'lock') },
  LevelIP2_15: { wrong: drag('boy', [-200, 0]), win: [drag('cloud', [-160, 0]), drag('boy', [-200, 0])] },
  LevelIP2_21: { wrong: tap('girl'), win: drag('balloon', [-340, -150]), or: drag('girl', 'balloon') },
  LevelIP2_22: { wrong: tap('girl'), win: drag('title', 'vaseNode') },
  LevelIP2_23: {
    wrong: tap('siren'),
    win: [shake(), drag('octopus', 'girl')],
    or: [strokes(6, 'water'), drag('octopus', 'girl')],
  },
  LevelIP2_24: { wrong: tap('ghost'), win: [drag([0, 250], [-160, 0]), drag('bomb', 'ghost')] },
  LevelIP2_25: { wrong: tap('phone'), win: spread('girlNode', 100, 300), or: pinch('boy', 200, 60) },
  LevelIP2_31: { wrong: tap('snowman'), win: rub('bearCheckNode') },
  LevelIP2_32: {
    wrong: tap('mouse'),
    win: [drag('mouse', [-90, 0]), tap('mouse')],
    or: [drag('mouse', [90, 0]), tap('mouse')],
  },
  LevelIP2_33: { wrong: drag('elephant', 'castle'), win: spread('castle', 130, 500) },
  LevelIP2_34: {
    wrong: drag('panda', [120, 0]),
    win: taps(5, 'textCheckNode'),
    or: Array(5)
      .fill([tap('textCheckNode'), wait(0.5)])
      .flat(),
  },
  LevelIP2_35: { wrong: tap('monkeyFace'), win: rub('monkeyFace') },
});

// On him, but below his eyes, the cloth counts without a puzzled face.
solve({ LevelIP2_9: { costly: 'silently', win: [drag('tablecloth', 'pig'), drag('tablecloth', 'eyeCheckNode')] } });
// A touch on her only brings the hand print. One finger draws her up, or the arrow.
solve({ LevelIP2_25: { win: [tap('girlNode'), drag('girl', [0, 130])], or: drag('arrow', [0, 120]) } });
// Whoever rubs him may lift the finger over the river.
const rubAndLeave = drag('pig', [...toAndFro(5), [0, -190]], 1);
solve({ LevelIP2_10: { win: [rubAndLeave, rubAndLeave] } });
