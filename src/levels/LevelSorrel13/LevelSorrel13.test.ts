import { expect, test } from 'vitest';
import { nodeAt } from '../../engine/scenes.ts';
import {
  drag,
  flick,
  hold,
  type Move,
  pinch,
  play,
  rub,
  shake,
  spread,
  tap,
  taps,
  tilt,
  turn,
  wait,
} from '../../engine/testing/play.ts';
import { write } from '../../level/testing/handIn.ts';
import { openLevel } from '../../level/testing/openLevel.ts';
import { solve } from '../../level/testing/solve.ts';

solve({
  LevelSorrel13_7: { wrong: write('7'), win: write('10'), or: write('十盒') },
  LevelSorrel13_8: {
    wrong: tap('targetTitle'),
    win: [tap('startBt'), wait(0.7), tap('stopBt'), drag('targetTitle', 'pointLabel')],
    or: drag('targetTitle', 'to'),
  },
  LevelSorrel13_9: {
    beside: 0,
    costly: 'silently',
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
  LevelSorrel13_10: {
    wrong: drag('paint1', 'car3'),
    win: drag('smallCar', 'redBox'),
    or: drag('smallCar', 'boy'),
  },
  LevelSorrel13_11: { wrong: write('小华'), win: write('救命') },
  LevelSorrel13_13: { wrong: tap('ghost'), win: drag('cloud', [-220, 0]) },
  LevelSorrel13_14: { wrong: write('2'), win: [drag('icon2', [0, -80]), write('3')] },
  LevelSorrel13_15: { wrong: tap('checkNode'), win: flick('checkNode', [0, 120]) },
  LevelSorrel13_16: {
    wrong: [1, 2, 3, 4].flatMap(() => [tap([0, -300]), wait(0.6)]),
    win: [drag('titleRight', 'ball'), tap([0, -300])],
    or: [drag('titleRight', 'ball'), drag('ball', 'flagSpr')],
  },
  LevelSorrel13_18: { wrong: write('719082'), win: write('280917') },
  LevelSorrel13_21: { wrong: tap('compass'), win: drag([-69, -360], 'checkNode') },
  LevelSorrel13_22: { wrong: write('乘风破浪'), win: write('一波三折') },
  LevelSorrel13_23: {
    wrong: tap('desk'),
    win: [drag('checkNode', [100, 0]), taps(3, 'backrest')],
    or: [drag([0, -80], [100, 0]), drag([30, -80], [200, 0])],
  },
  LevelSorrel13_24: { wrong: drag('scissor', 'bomb'), win: wait(10) },
  LevelSorrel13_25: { win: [tap('mainLayer/4'), drag('targetTitle', 'mainLayer/4')] },
  LevelSorrel13_26: {
    wrong: tap([0, 100]),
    win: [drag('juHao', 'titleLayer/11'), drag('wenHao', 'titleLayer/17'), drag('douHao', 'titleLayer/5')],
  },
  LevelSorrel13_28: {
    wrong: drag('crow', 'figure'),
    win: [taps(4, 'checkNode'), wait(0.5), drag('crow', 'figure')],
    or: [...[1, 2, 3, 4].flatMap(() => [drag('stone2', 'figure'), wait(0.3)]), drag('crow', 'figure')],
  },
  LevelSorrel13_29: { wrong: tap('formula'), win: tilt('head') },
  LevelSorrel13_30: { wrong: tap('mosquitoes1'), win: tap('mosquitoes2') },
  LevelSorrel13_31: { wrong: tap('sign2'), win: drag('sign2', [110, 0]) },
  LevelSorrel13_32: {
    wrong: drag('boy1', 'house'),
    win: [drag('footNode', [0, 120]), wait(0.3), drag('boyNode', 'house')],
    // Legs pushed more than half way in go in by themselves.
    or: [drag('footNode', [0, 75]), wait(0.3), drag('boyNode', 'house')],
  },
  LevelSorrel13_33: { wrong: drag('targetTitle', 'boy4'), win: drag('targetTitle', 'boy1') },
  LevelSorrel13_34: { wrong: drag('fan', 'girl'), win: drag('glasses', [0, 220]), or: drag('glasses', [95, 0]) },
  LevelSorrel13_35: { wrong: tap('coke'), win: rub('blot') },
  LevelSorrel13_36: {
    wrong: tap('startSpr'),
    win: [drag('targetTitle', 'bg/otherTitle'), tap('startSpr')],
    or: [drag('targetTitle', 'bg/otherTitle'), tap('bg/targetTitle')],
  },
  LevelSorrel13_37: { wrong: write('9'), win: drag('formula_2', 'answer/editBox') },
  LevelSorrel13_38: { wrong: tap('desk'), win: [drag('title/pingLabel', 'boy'), drag('title/guoLabel', 'girl')] },
  LevelSorrel13_40: { wrong: drag('cage', 'boy'), win: drag('house1', [100, 0]), or: drag('house1', [-100, 0]) },
  LevelSorrel13_43: { wrong: drag('clock', 'boy'), win: drag('microphone', 'boy'), or: drag('microphone', 'sleep') },
  LevelSorrel13_44: {
    wrong: tap('boy1'),
    win: [drag('streamer', [0, -130]), tap('boy2')],
    or: [drag('streamer', [0, -130]), drag('basketball', 'boy2')],
  },
  LevelSorrel13_53: { wrong: drag('rod', [0, 250]), win: taps(7, 'stoneCheckNode') },
  LevelSorrel13_54: { wrong: tap('boy'), win: ['money1', 'money2', 'money3'].map(note => drag(note, 'boy/mouseNode')) },
  LevelSorrel13_55: { wrong: tap('option'), win: drag('gold', [-110, 0]), or: drag('thief', 'gold') },
  LevelSorrel13_56: { wrong: wait(4.5), win: [wait(2), tap('title/targetTitle')] },
  LevelSorrel13_60: {
    wrong: tap('egg'),
    win: [-200, -60, 90, 215].map((x, index) => drag([x, [-190, -330, -270, -350][index]], 'title/titleEgg')),
  },
  LevelSorrel13_71: { wrong: tap('refrigerator'), win: drag('apple', 'dishes'), or: drag('apple', [230, -60]) },
  LevelSorrel13_74: {
    wrong: tap('bomb'),
    win: drag('blackhole', ['bomb', 'tortoise', 'flowers', 'car', 'barrel', 'title'], 2),
    or: ['bomb', 'tortoise', 'flowers', 'car', 'barrel', 'title'].map(thing => drag(thing, 'blackhole')),
  },
  LevelSorrel13_87: { wrong: tap('longMatch'), win: drag('shortMatch', 'end'), or: drag('longMatch', [-67, -596]) },
  LevelSorrel13_95: {
    wrong: [tap('layer/5'), tap('layer/9')],
    win: [
      drag('mouseSpr', [70, 0]),
      wait(0.2),
      ...[0, 7, 1, 11, 2, 10, 3, 6, 4, 8, 5, 9].map(tile => tap(`layer/${tile}`)),
    ],
    or: [
      drag('mouseSpr', [70, 0]),
      wait(0.2),
      ...[
        [0, 7],
        [1, 11],
        [2, 10],
        [3, 6],
        [4, 8],
        [5, 9],
      ].map(([one, twin]) => drag(`layer/${one}`, `layer/${twin}`)),
    ],
  },
  LevelSorrel13_96: {
    wrong: tap('chicken1'),
    win: Array(5).fill(drag('chicken1', [0, -200])),
    or: Array(5).fill(drag('chicken1', [-160, 0])),
  },
  LevelSorrel13_97: { wrong: tap('boy'), win: rub('hair', 3) },
  LevelSorrel13_98: { wrong: tap('fish'), win: drag('map', [0, 240]), or: drag('fish', 'cat') },
  LevelSorrel13_99: { wrong: drag('clock', [200, 100]), win: drag('clock', 'checkNode') },
  LevelSorrel13_100: { wrong: tap('fan1'), win: taps(7, 'fan1'), or: turn('fan1/fan2', 720) },
  LevelSorrel13_101: { wrong: tap('mountain'), win: rub('sun', 3) },
  LevelSorrel13_102: { wrong: tap([-200, 200]), win: tap('checkNode') },
  LevelSorrel13_103: { wrong: tap('boy'), win: drag('checkNode', [120, 0]) },
  LevelSorrel13_104: {
    wrong: drag('apple1', 'boy'),
    win: [drag('beat', [0, 260]), wait(1.5), drag('apple1', 'boy')],
    or: [shake(), wait(0.5), tap('apple3')],
  },
  LevelSorrel13_105: { wrong: drag('duck2', [0, -120]), win: drag('duck2', [0, -400]) },
  LevelSorrel13_106: { wrong: tap('dog'), win: taps(7, 'dog'), or: shake() },
  LevelSorrel13_107: { wrong: tap('tree'), win: taps(7, 'checkNode'), or: shake() },
  LevelSorrel13_108: { wrong: drag('cloud1', [-60, 0]), win: drag('hair', [200, 0]) },
  LevelSorrel13_115: { wrong: tap('duck2'), win: [drag([0, -290], [-290, 0]), tap('boy')] },
  LevelSorrel13_118: {
    wrong: tap('fish4'),
    win: [drag('fish1', 'fish4'), drag('fish2', 'fish4'), drag('fish3', 'fish4'), tap('fish4')],
    // As far as its mouth reaches.
    or: [drag('fish4', [-105, 400]), drag('fish4', 'fish2'), drag('fish4', 'fish3'), tap('fish4')],
  },
  LevelSorrel13_121: { wrong: tap('black'), win: drag('bulb2', 'bulb1') },
  LevelSorrel13_122: { wrong: tap('lockCheckNode'), win: hold('lockCheckNode', 1.8) },
  LevelSorrel13_123: { wrong: drag('ox2', 'ox1'), win: spread('ox2'), or: pinch([66, -200]) },
  LevelSorrel13_124: { wrong: tap('water3'), win: tilt('head') },
  LevelSorrel13_129: { wrong: drag('heart', 'drop'), win: drag('trapezoid', [-290, 0]) },
});

// Other ways that are as good.
solve({
  LevelSorrel13_44: { win: [drag('streamer', [0, -130]), drag('boy2', 'hoop')] },
  LevelSorrel13_107: { win: rub('tree') },
});

// Half of the way is no mistake that anybody is told of.
solve({
  LevelSorrel13_13: { costly: 'silently', win: [drag('cloud', [-45, 0]), drag('cloud', [-175, 0])] },
  LevelSorrel13_28: {
    costly: 'silently',
    win: [taps(2, 'checkNode'), wait(3.5), taps(2, 'checkNode'), drag('crow', 'figure')],
  },
  LevelSorrel13_31: { costly: 'silently', win: [drag('sign2', [30, 0]), drag('sign2', [80, 0])] },
  LevelSorrel13_40: { costly: 'silently', win: [drag('house1', [30, 0]), drag('house1', [70, 0])] },
  LevelSorrel13_100: { costly: 'silently', win: [tap('fan1'), wait(1.5), taps(7, 'fan1')] },
  LevelSorrel13_105: { costly: 'silently', win: [drag('duck2', [0, -120]), drag('duck2', [0, -280])] },
});

// The other stations can be held up to the sign as well.
solve({ LevelSorrel13_21: { win: [drag([-207, -360], 'checkNode'), wait(0.3), drag([-69, -360], 'checkNode')] } });

// The bowl is lifted to the crow.
solve({
  LevelSorrel13_28: { win: [taps(4, 'checkNode'), wait(0.5), drag('figure', 'crow')] },
});

test('LevelSorrel13_106: a dog that is shaken awake dreams no longer', async () => {
  await openLevel('LevelSorrel13_106');
  await play(shake());
  expect(nodeAt('sleep')!.active).toBe(false);
});

test.each<[what: string, level: number, moves: Move[]]>([
  ['a match is struck on the box', 87, [drag('longMatch', [-50, -480])]],
  ['the fan is sent to the snowman', 100, [1, 2, 3].map(() => drag([130, 20], 'snowman'))],
  ['each peach is pulled at', 107, [-78, 2, 82, 162, 242].map(x => drag([x, 60], 'boy'))],
])('it takes more than this: %s', async (_, number, moves) => {
  const level = await openLevel(`LevelSorrel13_${number}`);
  await play(...moves, wait(0.5));
  expect(level.gameOver).toBe(false);
});
