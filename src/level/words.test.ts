import { describe, expect, test, vi } from 'vitest';
import { hideEgg } from '../core/eggs.ts';
import { call, wait as pause, sequence } from '../engine/actions.ts';
import { Button } from '../engine/button.ts';
import { overTheGame } from '../engine/frame.ts';
import { Mask, mask } from '../engine/mask.ts';
import type { Node } from '../engine/node.ts';
import { node, type Placing } from '../engine/plan.ts';
import {
  atOnce,
  cutOff,
  drag,
  hold,
  inTurn,
  type Move,
  play,
  shake,
  spread,
  tap,
  taps,
  tilt,
  turn,
  type Way,
  wait,
} from '../engine/testing/play.ts';
import { feedTouch } from '../engine/touches.ts';
import { LevelPlayedResultType } from './LevelPlayedResultType.ts';
import { now, openThings, strokes, toAndFro } from './testing/things.ts';
import { visit } from './testing/visit.ts';
import * as words from './words.ts';

const miss = drag('thing', [-100, 50]);

test.each([
  // A tap on a decoy, and a finger that slides over it.
  ['LevelSorrel17_1', 'click puzzled lose', 'click puzzled lose'],
  ['LevelPell8_1', 'puzzled lose', 'puzzled lose'],
  ['LevelSorrel7_1', 'click puzzled lose', ''],
] as const)('%s: a decoy', async (levelName, tapped, slid) => {
  const { thing, tell, told } = await openThings(levelName);
  words.decoy(thing);
  await play(tap('thing'));
  expect(told()).toBe(tapped);
  await play(drag('thing', [35, 0]));
  expect(told()).toBe(slid);
  // The right move is made: whatever it leads to, nothing is wrong any more, and nothing listens.
  words.listen(thing, { start: () => tell('heard') });
  words.solved();
  await play(tap('thing'));
  for (const act of [words.puzzled, words.wrong, words.wrongTap]) act(thing as never);
  expect(told()).toBe('');
  words.right(thing, 2);
  expect(told()).toBe('tick win(2)');
});

test.each([
  // A tap on a thing to drag, a miss, and the seconds until it is home.
  ['LevelSorrel17_1', 'click puzzled lose', 'puzzled lose', 0.2],
  ['LevelPell8_1', 'puzzled lose', 'puzzled lose', 0],
  ['LevelSorrel7_1', 'click puzzled lose', 'click puzzled lose', 0.12],
] as const)('%s: something to drag to a target', async (levelName, tapped, missed, back) => {
  const { drag: dragTo, onto, right } = words;
  const { level, thing, other, where, told } = await openThings(levelName);
  dragTo(thing, onto<Node>(other), (_, target) => right(target, 2));
  await play(tap('thing'));
  expect(told()).toBe(tapped);
  await play(miss);
  expect(told()).toBe(missed);
  if (back) await play(wait(back / 2));
  expect(thing.x < 0).toBe(back > 0);
  await play(wait(back));
  expect(where()).toEqual([0, 0]);
  await play(drag('thing', 'other'));
  expect(told()).toBe('tick win(2)');
  expect(level.gameOver).toBe(true);
  await play(drag('thing', [0, 80]));
  expect(thing.y).toBe(0);
});

const bring = (thing: Node, other: Node, act: words.Act = words.right) =>
  words.drag(thing, words.onto(other), event => act(event));

test.each<[string, (other: Node, thing: Node) => void, says: string]>([
  ['LevelSorrel17_1', other => words.press(other, words.wrong), 'click lose'],
  ['LevelPell8_1', other => words.decoy(other), 'lose'],
  ['LevelSorrel7_1', other => words.dragDecoy(other), 'click lose'],
  // It has an answer of its own.
  ['LevelPell8_1', (other, thing) => bring(other, thing, words.wrong), 'puzzled lose'],
])(
  '%s: no puzzled face stands on the right two, brought together the other way round: %#',
  async (name, wire, says) => {
    const { thing, other, told } = await openThings(name);
    bring(thing, other);
    wire(other, thing);
    await play(drag('other', 'thing'));
    expect(told()).toBe(says);
  },
);

test('one finger that pulls at what takes two is not told that it is the wrong thing, one that taps is', async () => {
  const { thing, told } = await openThings('LevelPell8_1');
  words.wield(thing, words.nothing, { fingers: 2, tap: words.wrong });
  await play(drag('thing', [100, 0]));
  expect(told()).toBe('lose');
  await play(tap('thing'));
  expect(told()).toBe('puzzled lose');
});

test.each<[string, (other: Node) => words.Goal<unknown>]>([
  ['belongs there only in jest', other => words.inJest(words.onto(other))],
  ['lies beside two that belong together', other => words.touching(other, other.parent!)],
])('a puzzled face stands on who takes a place to what %s', async (_, goal) => {
  const { thing, other, told } = await openThings('LevelPell8_1');
  words.press(other, words.wrong);
  words.drag(thing, goal(other), words.nothing);
  await play(drag('other', 'thing'));
  expect(told()).toBe('puzzled lose');
});

test('where taps count at once a decoy waits until the finger lifts, and not one on what it carries', async () => {
  const { thing, other, told, tell } = await openThings('LevelPell8_1');
  thing.adopt(other);
  words.decoy(thing);
  words.tap(other, () => tell('tapped'));
  const says = (expected: string) => now(() => expect(told()).toBe(expected));
  const taps = [wait(0.3), says(''), tap('thing'), says('puzzled lose'), tap('thing/other'), says('tapped')];
  await play(atOnce(hold('thing', 1), inTurn(...taps)), says(''));
});

test.each([
  // What a tap costs where a press, a stroke or rubbing is asked for, and where something is to be wiped away.
  ['LevelSorrel17_1', 'click puzzled lose', 'click puzzled lose'],
  ['LevelPell8_1', 'puzzled lose', ''],
  ['LevelSorrel7_1', 'click puzzled lose', 'click puzzled lose'],
] as const)('%s: a mere tap', async (levelName, instead, onWiping) => {
  const { hold, rub, swipe, wipe, nothing, unlisten } = words;
  const { thing, told } = await openThings(levelName);
  for (const [ask, says] of [
    [() => hold(thing, 1, nothing), instead],
    [() => swipe(thing, 'up', nothing), instead],
    [() => (['up', 'down'] as const).map(way => swipe(thing, way, nothing)), instead],
    [() => rub(thing, 9, nothing), instead],
    [() => wipe(thing, nothing), onWiping],
  ] as const) {
    ask();
    await play(tap('thing'));
    expect(told()).toBe(says);
    unlisten(thing);
  }
});

test.each<[string, Way, string]>([
  ['the nearest of two targets', [-260, 0], 'left'],
  ['the other one', [-140, 0], 'right'],
  ['a hat on a man', [150, 170], 'hat'],
  ['the man below his hat', [200, -160], 'man'],
])('what is dropped belongs to %s', async (_, way, name) => {
  const { level, thing, other } = await openThings();
  const place = (name: string, placing: Placing) => level.node.add(node(name, placing)({}));
  const targets = [
    place('left', { at: [-300, 0], size: [100, 100] }),
    place('right', { at: [-100, 0], size: [100, 100] }),
    Object.assign(other, { name: 'man', height: 500 }),
    place('hat', { at: [200, 220], size: [60, 40] }),
  ];
  const reached = vi.fn();
  words.drag(thing, words.onto(...targets), (_, target) => reached(target.name));
  await play(drag('thing', way));
  expect(reached.mock.calls).toEqual([[name]]);
});

test.each([
  ['the right place', -60, 1],
  ['the wrong one beside it', -140, 0],
])('dropped between two places, but closer to %s', async (_, way, times) => {
  const { level, thing } = await openThings();
  const place = (x: number) => level.node.add(node('place', { at: [x, 0], size: [100, 100] })({}));
  const reached = vi.fn();
  words.drag(thing, words.closerTo(place(-50), place(-150)), reached);
  await play(drag('thing', [way, 0]));
  expect(reached).toHaveBeenCalledTimes(times);
});

type Wire = (things: { thing: Node; other: Node }, done: () => void) => void;
const upAndDown = toAndFro(6).map(([way]): [number, number] => [0, way as number]);

const gestures: [string, Wire, Move][] = [
  ['quick taps', ({ thing }, done) => words.tap(thing, words.burst(3, done)), taps(3, 'thing')],
  ['a long press', ({ thing }, done) => words.hold(thing, 1.5, done), hold('thing', 1.6)],
  ['rubbing', ({ thing }, done) => words.rub(thing, 6, done), strokes(6)],
  [
    'wiping',
    ({ thing }, done) => words.listen(thing, { move: words.wiping(thing, done, { step: 60 }) }),
    strokes(4, 'thing', 80),
  ],
  [
    'wiping slowly',
    ({ thing }, done) => words.listen(thing, { move: words.wiping(thing, done, { step: 60 }) }),
    drag('thing', [0, 60], 1.2),
  ],
  [
    'scrubbing',
    ({ thing, other }, done) => words.scrub(thing, other, 4, done),
    drag('thing', [
      [140, 0],
      [-20, 0],
      [20, 0],
      [-20, 0],
    ]),
  ],
  ['a swipe', ({ thing }, done) => words.swipe(thing, 'up', done), drag('thing', [0, 60])],
  [
    'wiping away',
    ({ thing, other }, done) => words.wipe(other, done, { by: thing, step: 60 }),
    strokes(4, 'thing', 80),
  ],
  ['off the edge', ({ thing }, done) => words.drag(thing, words.isOut, done), drag('thing', [-280, 0])],
  ['a flick', ({ thing }, done) => words.flick(thing, 'right', 10, words.once(done)), drag('thing', [90, 0], 0.05)],
  ['a spread', ({ thing }, done) => words.spread(thing, done), spread('thing')],
  [
    'a spread sideways',
    ({ thing }, done) => words.spread(thing, done, { along: 'x', travel: 30, distance: 140 }),
    atOnce(drag([-40, 40], [-40, 0]), drag([40, -40], [40, 0])),
  ],
  [
    'one finger that stays, and one that pulls away',
    ({ thing }, done) => words.spread(thing, done, { along: 'x', travel: 0, distance: 140 }),
    atOnce(hold([-40, 0], 0.5), drag([40, 0], [90, 0], 0.4)),
  ],
  ['rubbing up and down', ({ thing }, done) => words.rub(thing, 6, done), drag('thing', upAndDown, 0.6)],
  [
    'wiping the same way again and again',
    ({ thing }, done) => words.rub(thing, 4, done),
    inTurn(...[1, 2, 3, 4].map(() => drag('thing', [40, 0]))),
  ],
  [
    'a swipe with two fingers',
    ({ thing }, done) => words.swipe(thing, 'up', done, { fingers: 2 }),
    inTurn(drag('thing', [0, 80]), atOnce(drag([-20, 0], [0, 80]), drag([20, 0], [0, 80]))),
  ],
  ['the last of three', ({ thing }, done) => words.tap(thing, words.lastOf(3, done)), taps(4, 'thing')],
  ['two turns', ({ thing }, done) => words.turn(thing, (_, total) => total < -719 && done()), turn('thing', -720)],
  [
    'a handle',
    ({ thing, other }, done) => words.pull(other, { by: thing, along: 'y', moved: () => other.y > 59 && done() }),
    drag('thing', [30, 60]),
  ],
  [
    'two at once',
    ({ thing, other }, done) => words.pressTogether([thing, other], 0.03, done),
    atOnce(hold('thing', 0.1), hold('other', 0.1)),
  ],
  [
    'both, however late',
    ({ thing, other }, done) => words.gripTogether([thing, other], done),
    atOnce(hold('thing', 2), inTurn(wait(1.5), hold('other', 0.1))),
  ],
  [
    'both, so shortly that a slow phone hears of it when the fingers have left',
    ({ thing, other }, done) => words.gripTogether([thing, other], done),
    inTurn(
      now(() => {
        for (const kind of ['down', 'up'] as const)
          for (const finger of [1, 2]) feedTouch(kind, -finger, { x: 120 + 200 * finger, y: 568 });
      }),
      wait(0.1),
    ),
  ],
];

test.each([
  ['lies on its side', (done: () => void) => words.tilt(words.liesRight, done), tilt('right')],
  ['was shaken', words.shake, shake()],
])('the phone %s', async (_, wire, move) => {
  const { told, tell } = await openThings();
  wire(() => tell('done'));
  await play(tilt('left'), move, move);
  expect(told()).toBe('done');
});

test.each(gestures)('%s', async (_, wire, move) => {
  const { told, tell, ...things } = await openThings();
  wire(things, () => tell('done'));
  await play(move);
  expect(told()).toBe('done');
});

test('a long press ends when the finger leaves the thing, in some families when it moves, or only when it lifts', async () => {
  const { level, thing, told, tell } = await openThings();
  const held = () => tell('held');
  const restless = drag('thing', [30, 0], 1.2);
  const twoFingers = atOnce(hold([-20, 0], 0.6), hold([20, 0], 0.8));
  for (const [levelName, press, move, says] of [
    ['LevelSorrel17_1', () => words.hold(thing, 1, held), restless, 'held'],
    ['LevelSorrel17_1', () => words.hold(thing, 1, held), drag('thing', [200, 0], 1.2), 'click puzzled lose'],
    ['LevelSorrel17_1', () => words.hold(thing, 1, held), drag('thing', [30, 0], 0.3), 'click puzzled lose'],
    ['LevelSorrel17_1', () => words.hold(thing, 1, held), drag('thing', [30, 0], 0.8), 'click lose'],
    ['LevelSorrel17_1', () => words.hold(thing, 1, held), twoFingers, 'click lose'],
    ['LevelSorrel7_1', () => words.hold(thing, 1, held), restless, ''],
    ['LevelSorrel7_1', () => words.hold(thing, 1, held), drag('thing', [30, 0], 0.8), ''],
    ['LevelPell8_1', () => words.hold(thing, 1, held, { mayStray: true }), drag('thing', [200, 0], 1.2), 'held'],
  ] as const) {
    level.levelName = levelName;
    press();
    await play(move);
    expect(told()).toBe(says);
    words.unlisten(thing);
  }
});

test('a swipe can win before the finger lifts', async () => {
  const { thing, told } = await openThings('LevelSorrel17_1');
  words.swipe(thing, 'up', words.right, { at: 'move', distance: 100 });
  const liftsLater = inTurn(
    wait(0.28),
    now(() => expect(told()).toBe('tick win')),
  );
  await play(atOnce(drag('thing', [0, 150]), liftsLater));
});

test('a call that takes the finger off a thing is no wrong move', async () => {
  const { thing, other, told, where } = await openThings();
  words.drag(thing, words.onto(other), event => words.right(event));
  for (const move of [miss, drag('thing', 'other')]) {
    await play(cutOff(move), wait(0.1));
    expect([told(), where()]).toEqual(['', [0, 0]]);
  }
});

test('who lifts his finger from a thing while a video lies over the game has dropped nothing', async () => {
  const { thing, other, told, where } = await openThings();
  words.drag(thing, words.onto(other), event => words.right(event));
  let close = () => {};
  const video = inTurn(
    now(() => overTheGame(new Promise<void>(over => (close = over)))),
    wait(0.5),
    now(() => close()),
  );
  await play(atOnce(miss, inTurn(wait(0.2), video)), wait(0.1));
  expect([told(), where()]).toEqual(['', [0, 0]]);
});

test('a finger that a call takes off the right thing has neither tapped nor swiped', async () => {
  const { thing, other, told } = await openThings('LevelSorrel17_1');
  words.press(thing, words.right);
  words.swipe(other, 'up', words.right);
  await play(cutOff(tap('thing')), cutOff(drag('other', [0, 100])));
  expect(told()).toBe('');
});

test('what was the only chance ends the level', async () => {
  const { level, thing } = await openThings();
  words.tap(thing, words.lost);
  await play(tap('thing'));
  expect(level.playedResultType).toBe(LevelPlayedResultType.Lose);
});

test('whoever only looks around keeps all chances', async () => {
  const { level, thing } = await openThings();
  words.pan(level.node.add(node('layer', { size: [900, 600] })({}), -1));
  words.press(thing, words.lost);
  await play(drag('thing', [-100, 0]));
  words.wrong(thing);
  expect([level.loseTime, level.playedResultType]).toEqual([1, LevelPlayedResultType.Playing]);
  await play(tap('thing'));
  expect(level.playedResultType).toBe(LevelPlayedResultType.Lose);
});

test('what goes wrong after the right move neither counts nor opens the level again', async () => {
  const { level } = await openThings();
  words.solved();
  level.lose();
  expect([level.loseTime, level.gameOver]).toEqual([0, true]);
  level.gameOver = false;
  expect(level.gameOver).toBe(true);
  level.win();
  expect(level.playedResultType).toBe(LevelPlayedResultType.Win);
});

test('a story that ends well after the only chance is gone wins nothing', async () => {
  const { level, thing } = await openThings();
  words.lost(thing);
  words.solved();
  level.win();
  expect([level.isAnswered, level.playedResultType]).toEqual([false, LevelPlayedResultType.Lose]);
});

test('a script that keeps the level closed while it plays an answer out opens it with a wrong one', async () => {
  const { level } = await openThings();
  level.callResult(() => expect([level.gameOver, level.isUndecided]).toEqual([true, true]));
  level.callResult(() => expect.fail('one answer at a time'));
  level.lose();
  expect(level.gameOver).toBe(false);
});

test('what was rubbed enough can be rubbed again once the level says so', async () => {
  const { thing, told, tell } = await openThings();
  words.rub(thing, 6, () => tell('rubbed'), { pulled: () => tell('pulled') });
  await play(strokes(8));
  expect(told()).toBe('rubbed');
  await play(strokes(8));
  expect(told(), 'who goes on rubbing has not pulled').toBe('');
  thing.state.isRubOver = false;
  await play(strokes(4), strokes(4));
  expect(told()).toBe('rubbed');
});

test('a tool works on its way, and belongs nowhere', async () => {
  const { thing, other, told, tell } = await openThings();
  const work = words.once(() => tell(words.isHome(thing) ? 'at home' : 'works'));
  words.wield(thing, event => words.overlap(thing, other) && work(event));
  await play(drag('thing', 'other'));
  expect(told()).toBe('works puzzled lose');
  expect(words.isHome(thing)).toBe(true);
});

test('gestures: a mere tap is a wrong move where another gesture is asked for', async () => {
  const { thing, other, told, tell } = await openThings('LevelSorrel7_1');
  words.hold(thing, 1, () => tell('held'));
  words.swipe(other, 'up', () => tell('swiped'));
  await play(tap('thing'), tap('other'), drag('other', [0, 60]));
  expect(told()).toBe('click puzzled lose click puzzled lose swiped');
  words.decoy(thing);
  await play(hold('thing', 1.1));
  expect(told(), 'lifting the finger after a long press is no tap').toBe('held');
});

test('quick taps on either of two things count together', async () => {
  const { thing, other, told, tell } = await openThings('LevelSorrel7_1');
  words.knock([thing, other], 3, ({ current }) => tell(current.name));
  await play(taps(2, 'thing'), tap('other'));
  expect(told()).toBe('click click click other');
});

test.each([
  ['both carry it', drag('thing', [-60, 0]), drag('other', [-60, 0])],
  ['the first one rests', hold('thing', 0.4), drag('other', [-60, 0])],
  ['the second one rests', inTurn(wait(0.1), drag('thing', [-60, 0])), inTurn(wait(0.05), hold('other', 0.6))],
  [
    'the first one pauses',
    drag('thing', [
      [-30, 0],
      [0, 0],
      [-30, 0],
    ]),
    drag('other', [0, -80]),
  ],
])('write: two fingers make one move, wherever the second one is: %s', async (_, first, second) => {
  const { thing, other, where, told, tell } = await openThings('LevelSorrel7_1');
  const arrived = () => tell(`dropped at ${where()[0]}`);
  words.decoy(thing, other);
  words.drag(thing, () => true, arrived, { fingers: 2 });
  await play(atOnce(first, second));
  expect(told()).toBe('dropped at -60');
});

test('a thumb that rests stops no other finger', async () => {
  const { thing, other, told, tell } = await openThings('LevelSorrel7_1');
  const guard = new words.OneFinger();
  words.drag(
    [thing, other],
    () => true,
    ({ current }) => tell(current.name),
    { guard, fingers: 1 },
  );
  await play(atOnce(hold('other', 1), inTurn(wait(0.2), drag('thing', [-60, 0]))));
  expect(told()).toBe('thing');
  for (const node of [thing, other]) words.unlisten(node);
  words.pull(other);
  words.rub(thing, 6, () => tell('rubbed'));
  await play(atOnce(hold('other', 1), inTurn(wait(0.2), strokes(6))));
  expect(told()).toBe('rubbed');
});

test('a show that nobody can interrupt', async () => {
  const { thing, told, tell } = await openThings();
  const show = words.undisturbed((_, over) => {
    tell('begins');
    thing.run(sequence(pause(0.5), call(over)));
  });
  words.tap(thing, show);
  await play(taps(3, 'thing'), wait(0.5), tap('thing'));
  expect(told()).toBe('begins begins');
});

test('what stands firm answers to any touch, what is loose only to a tap', async () => {
  const { thing, other, where, told, tell } = await openThings('LevelSorrel7_1');
  words.press(thing, () => tell('pressed'));
  words.loose(other, { along: 'x' });
  await play(drag('thing', [300, 0]), tap('thing'));
  expect([told(), where()]).toEqual(['click pressed click pressed', [0, 0]]);
  await play(drag('other', [60, 60]), tap('other'));
  expect([told(), other.position]).toEqual(['click puzzled lose', { x: 260, y: 0 }]);
});

test('a companion comes once, and only where one hides', async () => {
  const { level, told, tell } = await openThings('LevelSorrel7_1');
  let won = false;
  hideEgg('Somebody', {
    isStateOpen: ({ levelComp }) => levelComp === level,
    isGotEasterEggWife: () => won,
    wiveEasterEggWife() {
      won = true;
      tell('comes');
    },
  });
  for (const egg of ['Nobody', 'Somebody', 'Somebody']) words.findCompanion(egg);
  expect(told()).toBe('comes');
});

test('a question has one answer, a list as many as are chosen', async () => {
  const { level, thing, other } = await openThings();
  const items = [thing, other, thing.copy(), other.copy()];
  for (const [index, item] of items.entries()) level.node.add(item).moveTo(index * 120 - 180, 0);
  for (const [perQuestion, chosen] of [
    [undefined, [0, 1, 3]],
    [2, [1, 3]],
  ] as const) {
    const choice = new words.Choice(items, { perQuestion, show: (item, chosen) => (item.opacity = chosen ? 255 : 99) });
    for (const item of items) {
      words.unlisten(item, 'start');
      words.tap(item, choice.toggle);
    }
    await play(...[0, 1, 2, 2, 3].map(index => tap([index * 120 - 180, 0])));
    expect(choice.is(...chosen)).toBe(true);
    expect(items.map(item => item.opacity > 99)).toEqual(items.map((_, index) => chosen.includes(index as 1)));
  }
});

test('taps that are counted when they pause: more are too many', async () => {
  const { thing, told, tell } = await openThings();
  words.knock(thing, 2, () => tell('twice'), { exactly: true, within: 0.2 });
  for (const [count, says] of [
    [3, 'puzzled lose'],
    [1, 'puzzled lose'],
    [2, 'twice'],
  ] as const) {
    await play(taps(count, 'thing'));
    expect(told()).toBe('');
    await play(wait(0.3));
    expect(told()).toBe(says);
  }
});

test('knocks that one sees at work may take their time, and no face says that they did nothing', async () => {
  const { thing, told, tell } = await openThings();
  words.knock(thing, 3, () => tell('done'), { counted: count => tell(`${count}`) });
  await play(taps(2, 'thing'), wait(1.3));
  expect(told()).toBe('1 2 0 lose');
  await play(tap('thing'), wait(1), tap('thing'), wait(1), taps(2, 'thing'), wait(1.3));
  expect(told(), 'one tap more does no harm').toBe('1 2 3 done');
});

test('who goes on knocking once that has worked, or keeps a finger at it, has not paused', async () => {
  const { thing, told, tell } = await openThings('LevelSorrel17_1');
  words.knock(thing, 3, () => tell('done'), { counted: count => tell(`${count}`) });
  await play(taps(2, 'thing'), wait(0.5), drag('thing', [200, 0], 1.5));
  expect(told()).toBe('click 1 click 2');
  await play(taps(20, 'thing'));
  expect(told()).toBe(`click 3 done${' click'.repeat(19)}`);
  await play(wait(1.3), tap('thing'));
  expect(told()).toBe('click puzzled lose');
});

test('whoever looks around may begin on somebody, and whoever trembles on somebody means him', async () => {
  const { level, thing, told } = await openThings();
  const layer = level.node.add(node('layer', { size: [900, 600] })({}), -1);
  layer.adopt(thing);
  words.pan(layer);
  words.press(thing, words.wrong);
  await play(drag('thing', [-100, 0]));
  expect([Math.round(layer.x), told()]).toEqual([-100, '']);
  await play(drag('thing', [30, 0]));
  expect(told()).toBe('puzzled lose');
});

test.each<[string, (thing: Node) => void]>([
  ['that stands firm', thing => words.press(thing, words.wrong)],
  ['where a tap counts at once', thing => words.tap(thing, words.wrong, { at: 'start' })],
  ['that hands in an answer', thing => thing.attach(new Button(() => words.wrong(thing)))],
])('two fingers on something %s make one wrong move, and the next tap another', async (_, role) => {
  const { thing, told } = await openThings('LevelPell8_1');
  role(thing);
  await play(spread('thing', 30, 90));
  expect(told()).toBe('puzzled lose');
  await play(tap('thing'));
  expect(told()).toBe('puzzled lose');
});

test('two thumbs that tap in turn are both heard, though all of it is one wrong move', async () => {
  const { thing, told, tell } = await openThings('LevelPell8_1');
  words.tap(thing, event => {
    tell('tap');
    words.halfRight(event);
  });
  await play(atOnce(hold('thing', 0.2), inTurn(wait(0.1), hold('thing', 0.2))));
  expect(told()).toBe('tap lose tap');
});

test.each(['LevelPell8_1', 'LevelSorrel1_1'])(
  'whoever drums with two thumbs is answered again and again in %s',
  async name => {
    const { level, thing } = await openThings(name);
    words.tap(thing, words.wrong);
    const thumb = (late: number) =>
      inTurn(wait(late), ...Array.from({ length: 6 }, () => [hold('thing', 0.2), wait(0.1)]).flat());
    await play(atOnce(thumb(0.1), thumb(0.25)));
    expect(level.loseTime).toBe(6);
  },
);

test('a wrong move that is told later spares nobody who is there again by then', async () => {
  const { level, thing, told } = await openThings();
  words.press(thing, event => level.after(1, () => words.wrong(event)));
  await play(tap('thing'), wait(0.8), hold('thing', 0.4), wait(1));
  expect(told()).toBe('puzzled lose puzzled lose');
});

test('a level that is won another way in the middle of the taps puzzles nobody', async () => {
  const { level, thing, told } = await openThings();
  words.knock(thing, 3, words.nothing);
  await play(taps(2, 'thing'));
  level.win();
  told();
  await play(wait(0.9));
  expect(told()).toBe('');
});

test('a finger rests on a thing while another one does the rest; to let go is a wrong move', async () => {
  const { thing, other, told, tell } = await openThings('LevelSorrel17_1');
  const isHeld = words.grip(thing);
  words.tap(other, () => tell(isHeld() ? 'held' : 'free'));
  await play(tap('other'), atOnce(hold('thing', 0.5), inTurn(wait(0.2), tap('other'))), tap('other'));
  expect(told()).toBe('click free click held click puzzled lose click free');
});

test('something happens in every frame until the level is over, and a puzzled face may cost nothing', async () => {
  const { level, thing, told } = await openThings();
  words.eachFrame(seconds => (thing.x += 60 * seconds));
  words.puzzled(thing);
  await play(wait(0.5));
  expect([Math.round(thing.x), told(), level.loseTime]).toEqual([30, 'puzzled', 0]);
  level.win();
  await play(wait(0.5));
  expect(Math.round(thing.x)).toBe(30);
});

describe('things that belong into places', () => {
  /** Two pegs on the left, two holes on the right, a pair on each row. */
  const board = async (how?: words.Filling) => {
    const at = (name: string, x: number, y: number) => node(name, { at: [x, y], size: [60, 60] });
    const { level, told, tell } = await visit(
      words.level({ peg1: words.Node, peg2: words.Node, hole1: words.Node, hole2: words.Node }),
      ...[at('peg1', -200, 100), at('peg2', -200, -100), at('hole1', 200, 100), at('hole2', 200, -100)],
    );
    const lying = words.fill([level.peg1, level.peg2], [level.hole1, level.hole2], () => tell('full'), how);
    return { ...level, lying, told, level };
  };

  test.each<[string, words.Filling, Move[], string]>([
    ['any of them fits any place', {}, [drag('peg1', 'hole2'), drag('peg2', 'hole1')], 'full'],
    ['a place takes one', {}, [drag('peg1', 'hole1'), drag('peg2', 'hole1')], 'puzzled lose'],
    ['each has its own', { paired: true }, [drag('peg1', 'hole2'), drag('peg2', 'hole2')], 'puzzled lose'],
    ['what lies there stays', {}, [drag('peg1', 'hole1'), drag('peg1', [-200, 0]), drag('peg2', 'hole2')], 'full'],
    [
      'what is loose can change places, and free its own',
      { home: 'start' },
      [drag('peg1', 'hole1'), drag('peg1', 'hole2'), drag('peg2', 'hole1')],
      'full',
    ],
    [
      'what is loose goes home after a miss',
      { home: 'start' },
      [drag('peg1', 'hole1'), drag('peg1', [-200, 0]), drag('peg2', 'hole1')],
      'puzzled lose',
    ],
    [
      'or is at home in its place',
      { home: 'place' },
      [drag('peg1', 'hole1'), drag('peg1', [-200, 0]), drag('peg2', 'hole2')],
      'puzzled lose full',
    ],
  ])('%s', async (_, how, moves, says) => {
    const { told } = await board(how);
    await play(...moves.flatMap(move => [move, wait(0.3)]));
    expect(told()).toBe(says);
  });

  test('a level can see what lies where, and clear them all', async () => {
    const { lying, peg1, peg2, hole1, told, level } = await board({ glide: 0 });
    await play(drag('peg1', 'hole1'));
    expect([lying.get(hole1), peg1.position]).toEqual([peg1, hole1.position]);
    lying.empty();
    expect(peg1.x).toBe(-200);
    await play(drag('peg2', 'hole1'), drag('peg1', 'hole2'));
    expect([lying.get(hole1), told(), level.loseTime]).toEqual([peg2, 'full', 0]);
  });
});

test('a lens shows what lies behind, and stays where it is left', async () => {
  const { level, told } = await visit(
    words.level({ lens: words.Node, hidden: words.Node, coin: words.Node }),
    mask('hidden', { size: [600, 600], at: [0, 50], shape: 'drawing' }, node('coin', { size: [40, 40], at: [100, 0] })),
    node('lens', { size: [120, 200] }, node('glass', { size: [80, 80], at: [0, 60] })),
  );
  const { lens, hidden, coin } = level;
  const [glass] = lens.children;
  const seen = () => hidden.get(Mask)!.shapes;
  words.lens(lens, hidden);
  expect([seen(), words.shows(glass, coin)]).toMatchObject([[{ centre: { x: 0, y: 10 }, radius: 40 }], false]);
  // Two fingers carry it no faster than one.
  await play(atOnce(drag('lens', [95, 0]), drag([0, -40], [95, 0])));
  expect([seen(), words.shows(glass, coin)]).toMatchObject([[{ centre: { x: 95, y: 10 } }], true]);
  await play(tap('lens'));
  expect([Math.round(lens.x), told()]).toEqual([95, 'puzzled lose']);
});
