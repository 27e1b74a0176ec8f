import { beforeEach, expect, test } from 'vitest';
import { step } from './frame.ts';
import type { Node } from './node.ts';
import { node, type Placing, type Plan } from './plan.ts';
import { AREA, openScene, stage } from './scenes.ts';
import { frames, openWith } from './testing/scene.ts';
import { feedTouch, nodeUnder, onTheWayDown, type TouchEvent, type TouchKind, type TouchNews } from './touches.ts';

const kinds: TouchKind[] = ['touchstart', 'touchmove', 'touchend', 'touchcancel'];

let heard: string[] = [];
beforeEach(() => {
  heard = [];
});
const listen = (node: Node) => {
  for (const kind of kinds) node.on(kind, () => heard.push(`${node.name} ${kind.slice(5)}`));
};

type News = [kind: TouchNews['kind'], x: number, y: number, finger?: number];
const inWorld = (x: number, y: number) => ({ x: AREA.width / 2 + x, y: AREA.height / 2 + y });

/** One frame in which this comes in; places count from the middle of the play area. */
function frame(...news: News[]) {
  for (const [kind, x, y, finger = 1] of news) feedTouch(kind, finger, inWorld(x, y));
  step();
}

/** 100 × 100, in the middle unless it is placed elsewhere. */
const box = (name: string, placing: Placing = {}, ...children: Plan[]) =>
  node(name, { size: [100, 100], ...placing }, ...children);

test.each<[string, string, News[][]]>([
  ['over the node', 'start end', [[['down', 0, 0]], [['up', 5, 0]]]],
  ['elsewhere', 'start move cancel', [[['down', 0, 0]], [['move', 90, 0]], [['up', 90, 0]]]],
  [
    'over it after a walk',
    'start move move end',
    [[['down', 0, 0]], [['move', 90, 0]], [['move', 9, 0]], [['up', 9, 0]]],
  ],
  ['by the system', 'start cancel', [[['down', 0, 0]], [['lost', 0, 0]]]],
  ['unheard', 'start move cancel start', [[['down', 0, 0]], [['move', 90, 0]], [['down', 0, 0]]]],
  [
    'in the frame of its last move',
    'start move end',
    [
      [['down', 0, 0]],
      [
        ['move', 40, 0],
        ['up', 40, 0],
      ],
    ],
  ],
  ['after trembling', 'start end', [[['down', 0, 0]], [['move', 14, 0]], [['move', -14, 0]], [['up', -14, 0]]]],
])('a finger lifted %s: %s', (_, events, news) => {
  listen(openWith(box('box'))('box'));
  for (const each of news) frame(...each);
  expect(heard).toEqual(events.split(' ').map(event => `box ${event}`));
});

test.each<[string, string | undefined, Plan[]]>([
  ['the later sibling', 'b', [box('a'), box('b')]],
  ['the one with the greater depth', 'a', [box('a', { depth: 300_000 }), box('b', { depth: 2 })]],
  ['a child, also beyond its parent', 'child', [box('a', { at: [300, 0] }, box('child', { at: [-300, 0] }))]],
  ['what lies behind a node without listeners', 'a', [box('a'), box('deaf')]],
  ['what lies behind a hidden node', 'a', [box('a'), box('b', { active: false })]],
  ['what lies behind a node of scale 0', 'a', [box('a'), box('b', { scale: 0 })]],
  ['a transparent node', 'b', [box('a'), box('b', { opacity: 0 })]],
  ['what lies behind a turned node', 'a', [box('a'), box('b', { at: [60, 60], rotation: 45 })]],
])('a touch goes to %s', (_, name, plans) => {
  openWith(...plans);
  for (const node of stage().branch()) if (['a', 'b', 'child'].includes(node.name)) listen(node);
  expect(nodeUnder(inWorld(0, 0), stage())?.name).toBe(name);
});

test('a small thing is taken from beside it, where none of its neighbours is hit', () => {
  const small = (name: string, x: number, leastGrip = 80) => box(name, { at: [x, 0], size: [30, 30], leastGrip });
  const find = openWith(node('row', {}, small('a', 0), small('b', 30), small('deaf', 60), small('plain', -60, 0)));
  for (const name of ['a', 'b', 'plain']) listen(find(name));
  const under = (x: number, y: number) => nodeUnder(inWorld(x, y), stage())?.name;
  expect([under(10, 0), under(20, 0), under(65, 39), under(71, 0), under(-35, -39), under(-60, 16)]).toEqual(
    // biome-ignore format: in the order of the points
    ['a', 'b', 'b', undefined, 'a', undefined],
  );
});

test('a small thing is taken from beside it also where something larger lies behind it', () => {
  const find = openWith(
    box('ground', { size: [400, 400] }),
    box('thing', { size: [30, 30], leastGrip: 80 }),
    box('neighbour', { at: [40, 0], size: [40, 40] }),
    box('cover', { at: [0, 40], size: [40, 40], leastGrip: 60 }),
    box('word', { at: [0, -150], size: [120, 50], leastGrip: 80 }),
  );
  for (const name of ['ground', 'thing', 'neighbour', 'cover', 'word']) listen(find(name));
  const under = (x: number, y: number) => nodeUnder(inWorld(x, y), stage())?.name;
  expect([under(-35, 0), under(25, 0), under(0, 25), under(-45, 0)]).toEqual(['thing', 'neighbour', 'cover', 'ground']);
  expect([under(-75, -150), under(75, -190), under(85, -150)]).toEqual(['word', 'word', 'ground']);
});

test('a mere place is taken from beside it only where nothing else is', () => {
  const find = openWith(
    node('place', { size: [100, 100] }),
    box('thing', { at: [0, 100], size: [60, 60] }),
    box('ground', { at: [-150, 0], size: [200, 200] }),
  );
  for (const name of ['place', 'thing', 'ground']) listen(find(name));
  const under = (x: number, y: number) => nodeUnder(inWorld(x, y), stage())?.name;
  expect([under(65, 0), under(0, 60), under(-55, 0), under(75, 0)]).toEqual(['place', 'thing', 'ground', undefined]);
});

test('what is parked beyond the edge of the screen or of a frame is not taken from beside it', () => {
  const parked = (x: number) => box(`parked at ${x}`, { at: [x, 0], leastGrip: 80 });
  const find = openWith(
    box('ground', { size: [640, 640] }),
    parked(370),
    node('frame', { size: [400, 400], clips: true }, parked(-250), parked(-150)),
  );
  for (const name of ['ground', 'parked at 370', 'parked at -250', 'parked at -150']) listen(find(name));
  const under = (x: number, y: number) => nodeUnder(inWorld(x, y), stage())?.name;
  expect([under(315, 0), under(-195, 0), under(-195, 60)]).toEqual(['ground', 'parked at -150', 'parked at -150']);
  find('parked at -150').active = false;
  expect(under(-195, 0)).toBe('ground');
});

test('a second finger belongs to what asks for two, wherever it lands; only its moves are told', () => {
  const find = openWith(box('heavy'), box('decoy', { at: [200, 0] }));
  const [heavy, decoy] = [find('heavy'), find('decoy')];
  heavy.asksForTwo = true;
  listen(heavy);
  listen(decoy);
  let taps = 0;
  heavy.on('touchend', ({ touch }: TouchEvent) => (taps += Number(touch.isTap)));
  frame(['down', 0, 0, 1]);
  frame(['down', 200, 0, 2]);
  frame(['move', 240, 0, 2]);
  frame(['up', 0, 0, 1]);
  frame(['move', 200, 0, 2]);
  frame(['up', 200, 0, 2]);
  expect(heard).toEqual(['heavy start', 'heavy move', 'heavy end']);
  expect(taps).toBe(0);

  heard = [];
  frame(['down', 200, 0, 1], ['up', 200, 0, 1]);
  expect(heard).toEqual(['decoy start', 'decoy end']);
});

test('who has moved it with a second finger, and keeps the first one there, can tap something else', () => {
  const find = openWith(box('heavy'), box('button', { at: [200, 0] }));
  find('heavy').asksForTwo = true;
  for (const name of ['heavy', 'button']) listen(find(name));
  frame(['down', 0, 0, 1]);
  frame(['down', 200, 0, 2], ['up', 200, 0, 2]);
  frame(['down', 200, 0, 2], ['up', 200, 0, 2]);
  expect(heard).toEqual(['heavy start', 'button start', 'button end']);

  // Or go on with it.
  heard = [];
  frame(['down', 200, 0, 2], ['move', 240, 0, 2]);
  frame(['up', 240, 0, 2]);
  expect(heard).toEqual(['heavy move']);

  // Or tap on that itself, let the second one rest while the first one goes on, and then leave it there for long.
  heard = [];
  frame(['down', 40, 0, 2], ['up', 40, 0, 2]);
  frame(['down', 200, 0, 2]);
  frame(['move', 40, 0, 1]);
  frame(['up', 200, 0, 2]);
  expect(heard).toEqual(['heavy move']);
  frame(['down', 200, 0, 2]);
  frames(60);
  frame(['up', 200, 0, 2]);
  expect(heard).toEqual(['heavy move']);
});

test('a thumb that rests on what asks for two is no first finger', () => {
  const find = openWith(box('heavy'), box('button', { at: [200, 0] }));
  find('heavy').asksForTwo = true;
  for (const name of ['heavy', 'button']) listen(find(name));
  frame(['down', 0, 0, 1]);
  for (let left = 60; left > 0; left--) frame();
  frame(['down', 200, 0, 2], ['up', 200, 0, 2]);
  expect(heard).toEqual(['heavy start', 'button start', 'button end']);
});

test('who lands on what another finger is moving only moves it along', () => {
  listen(openWith(box('box'))('box'));
  frame(['down', 0, 0, 1], ['move', 30, 0, 1]);
  frame(['down', 0, 0, 2], ['move', 30, 0, 2], ['up', 30, 0, 2]);
  frame(['up', 30, 0, 1]);
  expect(heard).toEqual(['box start', 'box move', 'box move', 'box end']);
});

test.each([
  ['comes at once', 0, [0.1, 0.3, 0.3]],
  ['takes a while', 1, [0.3]],
])('who goes on tapping does not mean the scene that he has opened, when that %s', (_, coming, impatient) => {
  const tapAfter = (seconds: number) => {
    frames(seconds * 60);
    frame(['down', 5, 0], ['up', 5, 0]);
  };
  openWith(box('box'))('box').on('touchend', () => {});
  tapAfter(0);
  frames(coming * 60);
  openScene('test');
  listen(stage().named('box')!);
  impatient.forEach(tapAfter);
  expect(heard).toEqual([]);
  tapAfter(0.4);
  expect(heard).toEqual(['box start', 'box end']);
});

test('a tap that a busy machine tells of late counts from when the finger landed; one beside it is always meant', () => {
  openWith(box('box'))('box').on('touchend', () => {});
  frame(['down', 0, 0], ['up', 0, 0]);
  openScene('test');
  listen(stage().named('box')!);
  frames(60);
  feedTouch('down', 1, inWorld(0, 0), 0.9);
  frame(['up', 0, 0]);
  expect(heard).toEqual([]);
  frame(['down', -45, 0], ['up', -45, 0]);
  expect(heard).toEqual(['box start', 'box end']);
});

test('no touch begins outside the play area but on what bleeds, nor outside a node that clips', () => {
  const find = openWith(
    box('wide', { size: [900, 100] }),
    box('bleeding', { at: [0, -200], size: [900, 100], bleeds: true }),
    box('window', { at: [0, 200] }, box('inside', { at: [0, 80] })),
  );
  for (const name of ['wide', 'bleeding', 'inside']) listen(find(name));
  find('window').clips = true;
  frame(['down', 321, 0, 1], ['down', 0, 260, 2]);
  expect(heard).toEqual([]);
  frame(['down', 319, 0, 3], ['down', 0, 240, 4], ['down', 321, -200, 5]);
  expect(heard).toEqual(['wide start', 'inside start', 'bleeding start']);
});

test('an event goes down to the node and up again; stopping it spares the other nodes', () => {
  const find = openWith(box('wall', {}, box('door')));
  const [wall, door] = [find('wall'), find('door')];
  wall.on(onTheWayDown('touchstart'), () => heard.push('wall first'));
  listen(wall);
  listen(door);
  frame(['down', 0, 0], ['up', 0, 0]);
  expect(heard).toEqual(['wall first', 'door start', 'wall start', 'door end', 'wall end']);

  heard = [];
  door.once('touchstart', (event: TouchEvent) => event.stop());
  door.on('touchstart', () => heard.push('door again'));
  wall.on(onTheWayDown('touchend'), (event: TouchEvent) => event.stop());
  frame(['down', 0, 0], ['up', 0, 0]);
  expect(heard).toEqual(['wall first', 'door start', 'door again']);
});

test('who only listens on the way down is touched all the same', () => {
  const node = openWith(box('box'))('box');
  node.on(onTheWayDown('touchend'), () => heard.push('end'));
  frame(['down', 0, 0], ['up', 0, 0]);
  expect(heard).toEqual(['end']);
});

test('who begins to listen during a touch hears the next one, who stops hears nothing more', () => {
  const node = openWith(box('box'))('box');
  const late = () => heard.push('late');
  const tired = () => heard.push('tired');
  node.on('touchstart', () => {
    node.on('touchstart', late);
    node.on('touchend', late);
    node.off('touchstart', tired);
  });
  node.on('touchstart', tired);
  frame(['down', 0, 0]);
  frame(['up', 0, 0]);
  expect(heard).toEqual([]);
  frame(['down', 0, 0]);
  frame(['up', 0, 0]);
  expect(heard).toEqual(['late', 'late']);
});

test('a node keeps its touch when it is moved to another parent or hidden', () => {
  const find = openWith(box('box'), box('other', { at: [0, 400] }));
  const node = find('box');
  listen(node);
  frame(['down', 0, 0]);
  find('other').add(node);
  frame(['move', 0, 30]);
  node.active = false;
  frame(['move', 0, 60]);
  frame(['up', 0, 60]);
  expect(heard).toEqual(['box start', 'box move', 'box move', 'box cancel']);
});

test('a removed node hears nothing more, nor does a scene that was left', () => {
  const find = openWith(box('box'), box('ground', { size: [640, 1136], depth: -1 }));
  listen(find('box'));
  listen(find('ground'));
  frame(['down', 0, 0, 1], ['down', 200, 0, 2]);
  find('box').destroy();
  frame(['move', 50, 0, 1], ['up', 50, 0, 1]);
  openScene('test');
  frame(['move', 250, 0, 2], ['up', 250, 0, 2]);
  expect(heard).toEqual(['box start', 'ground start']);
});

/** What an event tells of its finger, counted from where that landed. */
const report = ({ touch, touches }: TouchEvent) => ({
  way: touch.location.x - touch.start.x,
  delta: touch.delta.x,
  heldBack: touch.heldBack.x,
  tap: touch.isTap,
  fingers: touches.map(({ id, delta }) => `${id}:${delta.x}`).join(' '),
});

test('a tap is a release without any move before it; the first fifteen pixels come with the first move', () => {
  const node = openWith(box('box'))('box');
  const reports: ReturnType<typeof report>[] = [];
  for (const kind of kinds) node.on(kind, event => reports.push(report(event)));
  frame(['down', 0, 0]);
  frame(['move', 14, 0]);
  frame(['move', 25, 0]);
  frame(['up', 27, 0]);
  frame(['down', 0, 0]);
  frame(['up', 14, 0]);
  expect(reports).toEqual([
    { way: 0, delta: 0, heldBack: 0, tap: true, fingers: '1:0' },
    { way: 25, delta: 25, heldBack: 15, tap: false, fingers: '1:25' },
    { way: 27, delta: 2, heldBack: 0, tap: false, fingers: '1:2' },
    { way: 0, delta: 0, heldBack: 0, tap: true, fingers: '1:0' },
    { way: 14, delta: 14, heldBack: 0, tap: true, fingers: '1:14' },
  ]);

  reports.length = 0;
  frame(['down', 0, 0]);
  frame(['move', 40, 0]);
  frame(['move', 0, 0]);
  frame(['up', 0, 0]);
  expect(reports[3]).toMatchObject({ way: 0, tap: false });
});

test('a move lists its own finger and then all others, a thumb that only rests there last; a release only its own', () => {
  const node = openWith(box('box', { size: [640, 1136] }))('box');
  const lists: string[] = [];
  for (const kind of kinds) node.on(kind, event => lists.push(`${kind.slice(5)} ${report(event).fingers}`));
  frame(['down', 0, 0, 6]);
  frame(['down', 0, 100, 7], ['down', 0, 200, 8], ['down', 0, 300, 9]);
  lists.length = 0;
  frame(['move', 20, 200, 8], ['move', 15, 100, 7], ['move', 30, 200, 8]);
  frame(['move', 31, 200, 8], ['move', 40, 100, 7], ['up', 31, 200, 8], ['move', 50, 100, 7]);
  expect(lists).toEqual([
    'move 7:15 8:30 9:0 6:0',
    'move 8:30 7:15 9:0 6:0',
    'move 8:1 7:0 9:0 6:0',
    'end 8:0',
    'move 7:35 9:0 6:0',
  ]);
});

test('a touch that a timer reads later still holds its last place', () => {
  const node = openWith(box('box'))('box');
  let first: TouchEvent | undefined;
  node.on('touchstart', event => (first ??= event));
  frame(['down', 0, 0]);
  frame(['move', 40, 0]);
  frame(['up', 42, 0]);
  frame(['down', -30, 0]);
  expect(first!.touch.location).toEqual(inWorld(42, 0));
});
