import { expect, test } from 'vitest';
import { restingTime } from '../engine/frame.ts';
import type { Node } from '../engine/node.ts';
import { node, type Placing, type Plan } from '../engine/plan.ts';
import { nodeAt, stage } from '../engine/scenes.ts';
import { Sprite } from '../engine/sprite.ts';
import { atOnce, drag, hold, inTurn, spread as parted, play, tap as tapOn, wait } from '../engine/testing/play.ts';
import { halt } from '../engine/timers.ts';
import { Level } from './Level.ts';
import { nothing, wrong } from './mechanics/acts.ts';
import { drag as dragTo, pull } from './mechanics/drag.ts';
import { onto } from './mechanics/goals.ts';
import { hold as holdOn } from './mechanics/hold.ts';
import { tap } from './mechanics/tap.ts';
import { gripTogether } from './mechanics/together.ts';
import { pinch, spread, zoom } from './mechanics/twoFingers.ts';
import { swipe } from './mechanics/ways.ts';
import { now } from './testing/things.ts';
import { visit } from './testing/visit.ts';

/** 100 × 100, and all of it is drawn. */
const picture = (name: string, placing: Placing = {}, ...children: Plan[]) =>
  node(
    name,
    { size: [100, 100], with: () => [Object.assign(new Sprite(), { picture: '/some.png' })], ...placing },
    ...children,
  );

const swaying = () => [...stage().branch()].filter(({ sway }) => sway).map(({ name }) => name);

/** What moves for the eye while a finger is there. */
async function touched(place: [x: number, y: number]) {
  let seen: string[] = [];
  await play(
    atOnce(
      hold(place, 0.2),
      inTurn(
        wait(0.15),
        now(() => (seen = swaying())),
      ),
    ),
  );
  await play(wait(1));
  return seen.join(' ');
}

test('whatever lies under a finger gives way as one, the ground stands still, and then nothing is left to do', async () => {
  await visit(
    Level,
    picture('ground', { size: [600, 730] }, picture('stone', { at: [-200, 0] })),
    picture('wall', { at: [240, -50] }),
    picture('man', {}, picture('hat', { at: [0, 80] }), picture('bag', { at: [100, 0] })),
    node('eggs', {}, picture('egg1', { at: [0, -200] }), picture('egg2', { at: [120, -200] })),
    node('place', { size: [100, 100] }),
    picture('hidden', { opacity: 0 }),
    picture('panel', { at: [200, 200], depth: 31_700 }),
  );
  tap(nodeAt('bag')!, () => {});
  tap(nodeAt('place')!, () => {});
  tap(nodeAt('panel')!, () => {});
  const places: [number, number][] = [
    [0, 0],
    [0, 90],
    [100, 0],
    [120, -200],
    [-200, 0],
    [0, 280],
    [240, -50],
    [200, 200],
  ];
  const found = [];
  for (const place of places) found.push(await touched(place));
  expect(found).toEqual(['man', 'man', 'bag', 'egg2', 'stone', '', '', '']);
  expect([swaying(), restingTime()]).toEqual([[], Number.POSITIVE_INFINITY]);
});

test('it leans after a finger that drags it in vain, trembles more and more under one that stays, and has not moved', async () => {
  await visit(Level, picture('firm'), picture('loose', { at: [0, 200] }));
  const [firm, loose] = [nodeAt('firm')!, nodeAt('loose')!];
  dragTo(
    loose,
    () => true,
    () => {},
  );
  const box = firm.worldBox;
  const leans = async (thing: Node, way: number) => {
    let lean = 0;
    const look = now(() => (lean = thing.sway!.x));
    await play(atOnce(drag(thing.name, [way, 0], 0.6), inTurn(wait(0.58), look)), wait(1));
    return lean;
  };
  const [near, far] = [await leans(firm, 40), await leans(firm, 240)];
  expect(near).toBeGreaterThan(2);
  expect(far).toBeGreaterThan(near);
  expect(far).toBeLessThan(15);
  expect(Math.abs(await leans(loose, 100))).toBeLessThan(1);

  const turns: number[] = [];
  const watch = Array.from({ length: 90 }, () =>
    inTurn(
      wait(1 / 60),
      now(() => turns.push(Math.abs(firm.sway?.b ?? 0))),
    ),
  );
  await play(atOnce(hold('firm', 1.6), inTurn(...watch)));
  const most = [0, 30, 60].map(from => Math.max(...turns.slice(from, from + 30)));
  expect(most[1]).toBeGreaterThan(most[0]);
  expect(most[2]).toBeGreaterThan(most[1]);
  expect(firm.worldBox).toEqual(box);
});

/** How much a thing turns for the eye in 0.8 seconds. */
async function stirring(thing: Node, move = wait(0.8)) {
  const turns: number[] = [];
  const watch = now(() => turns.push(Math.abs(thing.sway?.b ?? 0)));
  const look = inTurn(...Array.from({ length: 48 }, () => inTurn(wait(1 / 60), watch)));
  await play(atOnce(move, look));
  return Math.max(...turns);
}

test('a tap that costs nothing shows that a thing is loose, one that is wrong does not', async () => {
  await visit(Level, picture('word'), picture('decoy', { at: [0, 200] }));
  const [word, decoy] = [nodeAt('word')!, nodeAt('decoy')!];
  dragTo(word, () => false, nothing, { tap: nothing });
  dragTo(decoy, () => false, nothing, { tap: wrong });
  await play(tapOn('word'));
  expect(await stirring(word)).toBeGreaterThan(0.05);
  await play(tapOn('decoy'));
  expect(await stirring(decoy)).toBeLessThan(0.05);
});

type Wire = (thing: Node, place: Node) => void;

test.each<[string, Wire, stirs: boolean]>([
  ['dragged', thing => dragTo(thing, () => true, nothing, { fingers: 2 }), true],
  ['pulled aside', thing => pull(thing, { fingers: 2 }), true],
  ['parted', thing => spread(thing, nothing), true],
  ['pressed together, beside which the fingers may lie', (_, place) => pinch(place, nothing), true],
  ['swiped', thing => swipe(thing, 'up', nothing, { fingers: 2 }), true],
  ['made smaller', (thing, by) => zoom(thing, { by, until: 0.5, zoomed: nothing }), true],
  ['taken at once with another', (thing, place) => gripTogether([thing, place.parent!], () => {}), true],
  ['taken for a secret', (thing, place) => gripTogether([thing, place.parent!], () => {}, { secret: true }), false],
  ['made smaller for fun', (thing, by) => zoom(thing, { by }), false],
  ['parted, but also goes with one finger', thing => [spread(thing, nothing), pull(thing)], false],
])('what is %s by two fingers stirs under one that pulls at it: %#', async (_, wire, stirs) => {
  await visit(Level, picture('thing'), node('place', { size: [300, 300] }));
  const thing = nodeAt('thing')!;
  wire(thing, nodeAt('place')!);
  const box = thing.worldBox;
  expect((await stirring(thing, drag([0, 0], [80, 0], 0.5))) > 0.05).toBe(stirs);
  if (stirs) expect(thing.worldBox, 'only for the eye').toEqual(box);
  await play(wait(1));
  expect(swaying()).toEqual([]);
});

test.each([
  ['rests on it', hold('thing', 0.8), true],
  ['rests on something else', hold('other', 0.8), false],
  ['taps it', hold('thing', 0.4), false],
  ['drags it', drag('thing', [100, 0], 0.8), false],
])('what wants to be held stirs under a finger only when that %s', async (_, move, stirs) => {
  await visit(Level, picture('thing'), picture('other', { at: [0, 200] }));
  for (const name of ['thing', 'other']) pull(nodeAt(name)!);
  const thing = nodeAt('thing')!;
  holdOn(thing, 1.5, nothing);
  expect((await stirring(thing, move)) > 0.05).toBe(stirs);
});

test('what was parted stays still from then on', async () => {
  await visit(Level, picture('thing'));
  spread(nodeAt('thing')!, nothing);
  await play(parted('thing'), wait(1));
  expect(await stirring(nodeAt('thing')!, drag('thing', [80, 0], 0.5))).toBeLessThan(0.05);
});

test('what belongs somewhere stirs when a finger takes that to it, but neither under a panel nor for two that zoom', async () => {
  await visit(Level, picture('ring'), picture('girl', { at: [200, 0] }));
  const [ring, girl] = ['ring', 'girl'].map(name => nodeAt(name)!);
  dragTo(ring, onto(girl), nothing);
  const isCalled = async () => (await stirring(ring, inTurn(drag('girl', 'ring'), wait(0.2)))) > 0.05;
  expect(await isCalled()).toBe(true);
  halt(() => true);
  expect(await isCalled()).toBe(false);
  halt();
  zoom(girl);
  expect(await stirring(ring, inTurn(parted('girl', 60, 340), wait(0.2)))).toBeLessThan(0.05);
});
