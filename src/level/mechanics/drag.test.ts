import { expect, test, vi } from 'vitest';
import type { Node } from '../../engine/node.ts';
import { node } from '../../engine/plan.ts';
import { AREA } from '../../engine/scenes.ts';
import { keepSilhouettes } from '../../engine/silhouettes.ts';
import { sprite } from '../../engine/sprite.ts';
import { atOnce, drag as finger, hold, inTurn, play, wait } from '../../engine/testing/play.ts';
import { Springs } from '../Springs.ts';
import { now, openThings } from '../testing/things.ts';
import { type Act, nothing, right, wrong } from './acts.ts';
import { between } from './boxes.ts';
import { drag, pan, pull } from './drag.ts';
import { listen } from './fingers.ts';
import { anywhere, onto } from './goals.ts';
import { goHome, goTo, settle } from './home.ts';
import { overlap } from './overlap.ts';
import { scrub } from './rub.ts';
import { tap } from './tap.ts';

test('what lies in something larger stays under the finger', async () => {
  const { thing, other } = await openThings();
  other.scale = 2;
  other.adopt(thing);
  pull(thing);
  const { x } = thing.worldPoint();
  await play(finger('thing', [-60, 0]));
  expect(thing.worldPoint().x - x).toBeCloseTo(-60);
});

test('what is on its way home can be caught', async () => {
  const { thing } = await openThings();
  pull(thing);
  settle(thing);
  const home = thing.x;
  thing.x += 200;
  goHome(thing, 1);
  await play(finger('thing', [60, 0]), wait(1));
  expect(thing.x - home).toBeGreaterThan(200);
});

test('what is caught on its way home stays under the finger, and goes on when that only taps', async () => {
  const { thing, other, where } = await openThings();
  drag(thing, onto(other), nothing, { back: 0.5, tap: nothing });
  const flight = inTurn(finger('thing', [0, 300]), wait(0.1));
  await play(flight);
  const caught = where();
  const stays = inTurn(
    wait(0.4),
    now(() => expect(where()).toEqual(caught)),
  );
  await play(atOnce(hold('thing', 0.5), stays), wait(0.6));
  expect(where()).toEqual([0, 0]);
});

test('whoever taps on what flies into the solved picture leaves it on its way', async () => {
  const { thing, other, where } = await openThings();
  drag(thing, onto(other), event => {
    goTo(thing, { x: 0, y: 300 }, 0.5);
    right(event);
  });
  await play(finger('thing', 'other'), hold('thing', 0.1), wait(0.5));
  expect(where()).toEqual([0, 300]);
});

test.each<[string, stands: number, way: [number, number], lies: [number, number]]>([
  ['with a little slant', 0, [-100, -20], [-100, 0]],
  ['fast into the bound', 0, [-200, -300], [-200, 0]],
  ['along the bound, from slightly outside', -7, [-100, -20], [-100, -7]],
  ['back in', -7, [10, 60], [10, 53]],
])('what stands on the ground can be pulled %s', async (_, stands, way, lies) => {
  const { thing, where } = await openThings();
  thing.y = stands;
  pull(thing, { within: between({ yMin: 0 }) });
  await play(finger('thing', way));
  expect(where()).toEqual(lies);
});

const ways: [string, (thing: Node) => void][] = [
  ['belongs elsewhere', thing => drag(thing, () => false, nothing, { back: 'never' })],
  ['may lie anywhere', thing => drag(thing, anywhere, nothing)],
  ['is only pulled aside', thing => pull(thing)],
  ['is a tool', thing => scrub(thing, thing, 9, nothing)],
];

test.each(ways)('what %s stays in reach', async (_, wire) => {
  const { thing, where } = await openThings();
  wire(thing);
  const drop = async (x: number, y: number) => {
    thing.moveTo(0, 0);
    await play(finger('thing', [x, y]), wait(0.2));
    return where();
  };
  expect(await drop(0, 560), 'under the bar').toEqual([0, 436]);
  expect(await drop(0, -640), 'beyond the foot').toEqual([0, -546]);
  expect(await drop(-400, 100), 'beyond an edge').toEqual([-298, 100]);
});

test('what is left outside of the frame that cuts it off comes back to its edge', async () => {
  const { thing, other } = await openThings();
  Object.assign(other, { width: 400, height: 400, clips: true });
  other.adopt(thing);
  drag(thing, () => false, nothing, { back: 'never' });
  await play(finger('thing', [0, -300]), wait(0.2));
  expect(Math.round(thing.y)).toBe(-178);
});

test('what is left over the frame of the picture is hidden there until a finger takes it again', async () => {
  const { level, thing } = await openThings();
  level.node.add(node('view', { at: [0, -20], size: [600, 730] })({}), -1);
  pull(thing);
  const isWhole = () => thing.parent === level.node;
  const seen: boolean[] = [];
  const look = inTurn(
    wait(0.2),
    now(() => seen.push(isWhole())),
  );
  for (const way of [250, 30])
    await play(
      atOnce(finger('thing', [way, 0]), look),
      wait(0.2),
      now(() => seen.push(isWhole())),
    );
  expect(seen).toEqual([true, false, true, false]);
  const { x, y, width } = thing.parent!.worldBox;
  const foot = AREA.height / 2 - 20 - 730 / 2 + 16;
  expect([thing.parent!.clips, x + width, y]).toEqual([expect.anything(), AREA.width - 30, foot]);
});

test('what was moved can be put in front of the others or behind them as ever', async () => {
  const { level, thing, other } = await openThings();
  level.node.add(node('view', { at: [0, -20], size: [600, 730] })({}), -1);
  pull([thing, other]);
  await play(finger('thing', [30, 0]), finger('other', [30, 0]), wait(0.2));
  const front = () => level.node.layers.slice(-1)[0].children[0];
  thing.place = -1;
  expect(front()).toBe(thing);
  other.depth = 1;
  expect([front(), other.depth, thing.depth]).toEqual([other, 1, 0]);
  await play(finger('other', [30, 0]));
  expect([other.depth, thing.depth]).toEqual([1, 0]);
});

test.each<[string, Act, string]>([
  ['right where a tap on it is', right, 'tick win'],
  ['never wrong', wrong, ''],
])('a clumsy tap that pulls a thing along a little is %s', async (_, act, expected) => {
  const { thing, told } = await openThings();
  pull(thing);
  tap(thing, act, { at: 'end', still: true });
  await play(finger('thing', [20, 0]));
  expect(told()).toBe(expected);
});

test.each<[string, beside: number, away: number, drops: string[]]>([
  ['just beside its place was meant for it', 20, 200, ['hit']],
  ['further off was not', 60, 200, ['miss']],
  ['beside its place, but hardly moved, was not', 20, 40, ['miss']],
])('what is dropped %s', async (_, beside, away, expected) => {
  const { thing, other } = await openThings();
  const drops: string[] = [];
  drag(thing, onto(other), () => drops.push('hit'), { miss: () => drops.push('miss') });
  const there = other.x - (thing.width + other.width) / 2 - beside;
  thing.moveTo(there - away, other.y);
  settle(thing);
  await play(finger('thing', [away, 0]));
  expect(drops).toEqual(expected);
});

test('a tool that is used up just beside its place stays there', async () => {
  const { thing, other, where } = await openThings();
  const missed = vi.fn();
  const moved = () => {
    thing.state.isNotMove = overlap(thing, other);
  };
  thing.moveTo(-120, 0);
  drag(thing, () => false, nothing, { moved, miss: missed });
  await play(finger('thing', [200, 0]), wait(0.5));
  expect(where()).toEqual([80, 0]);
  expect(missed).not.toHaveBeenCalled();
});

test('what lies on something else that answers, or was pulled off its place, has not just missed that', async () => {
  const { thing, other, level } = await openThings();
  const drops: string[] = [];
  drag(thing, onto(other), () => drops.push('hit'), { miss: () => drops.push('miss') });
  const beside = other.x - (thing.width + other.width) / 2 - 20;
  const decoy = node('decoy', { at: [beside, other.y], size: [60, 60], depth: -1 })({});
  level.node.add(decoy);
  listen(decoy, { start: nothing });
  thing.moveTo(beside - 200, other.y);
  settle(thing);
  await play(finger('thing', [200, 0]), wait(0.3));
  decoy.destroy();
  await play(finger('thing', [200, 0]), wait(0.3));
  thing.moveTo(beside + 25, other.y);
  await play(finger('thing', [-25, 0]), wait(0.3));
  expect(drops).toEqual(['miss', 'hit', 'miss']);
});

test('two fingers carry a thing also when the first one has landed on something else', async () => {
  const { thing, other } = await openThings();
  const { x } = thing;
  pull(thing, { fingers: 2 });
  listen(other, { move: nothing });
  await play(atOnce(finger('other', [-60, 0], 0.4), inTurn(wait(0.1), finger('thing', [-60, 0], 0.2))));
  expect(thing.x - x).toBeCloseTo(-60);
});

test('who swipes beside what is drawn of a thing looks around, and who swipes on that drags it', async () => {
  const { level, told } = await openThings();
  // Only its lower left square is drawn.
  const pictures = { corner: { path: 'corner.png', width: 16, height: 16, drawn: btoa(String.fromCharCode(0b0100)) } };
  keepSilhouettes(pictures);
  const layer = level.node.add(node('layer', { size: [900, 600] })({}));
  const corner = layer.add(sprite('corner', 'corner', { size: [300, 300] })(pictures));
  pan(layer);
  drag(corner, () => false, nothing);
  await play(finger([75, 75], [-100, 0]));
  expect([Math.round(layer.x), told()]).toEqual([-100, '']);
  await play(finger([-175, -75], [100, 0]));
  expect([Math.round(layer.x), told()]).toEqual([-100, 'puzzled lose']);
});

test.each<[string, [number, number], peeks: number]>([
  ['where there is more to see', [-200, 20], -55],
  ['where the picture ends', [200, 20], 0],
  ['hardly at all', [-100, 0], 0],
  ['upwards', [-200, 200], 0],
])('who drags something in vain %s sees as much more of the picture as there is: %#', async (_, way, peeks) => {
  const { level, thing } = await openThings();
  const layer = level.node.add(node('layer', { size: [900, 600] })({}), -1);
  layer.adopt(thing);
  pan(layer, { within: between({ xMin: -300, xMax: 0 }) });
  drag(thing, () => false, nothing);
  await play(finger('thing', way), wait(0.15));
  expect(Math.abs((layer.sway?.x ?? 0) - peeks)).toBeLessThan(10);
  expect(layer.x, 'only for the eye').toBe(0);
  await play(finger([0, -200], [-100, 0]));
  expect(Math.round(layer.x), 'and can pan it at once').toBe(-100);
});

test.each<[string, way: [number, number], goal: (thing: Node) => boolean, lies: [number, number]]>([
  ['in the air goes home', [-100, 0], () => false, [0, 0]],
  ['to that very thing stays', [120, 0], () => false, [120, 0]],
  ['out of its way stays', [0, 250], thing => thing.y > 200, [0, 250]],
  ['that was never in its way goes home', [0, 250], () => true, [0, 0]],
])('what one finger holds %s when another one wins', async (_, way, goal, lies) => {
  const { thing, other, where } = await openThings();
  drag(thing, goal, nothing);
  tap(other, right);
  const held = finger('thing', [way, [0, 0], [0, 0], [0, 0]], 2);
  await play(atOnce(held, inTurn(wait(0.7), finger([240, 0], [0, 0], 0.1))));
  expect(where()).toEqual(lies);
});

test('what one finger holds goes where the level sends it when another one wins', async () => {
  const { thing, other, where } = await openThings();
  drag(thing, () => false, nothing);
  tap(other, event => {
    goTo(thing, { x: 0, y: 300 });
    right(event);
  });
  await play(
    atOnce(
      finger(
        'thing',
        [
          [-100, 0],
          [0, 0],
        ],
        1,
      ),
      inTurn(wait(0.7), finger('other', [0, 0], 0.1)),
    ),
  );
  expect(where()).toEqual([0, 300]);
});

test('a second finger that comes to help with something heavy touches nothing else', async () => {
  const { thing, other, told } = await openThings();
  pull(thing, { fingers: 2 });
  tap(other, wrong);
  await play(atOnce(finger('thing', [-60, 0], 0.4), inTurn(wait(0.1), finger('other', [-60, 0], 0.3))));
  expect(told()).toBe('');
});

test('who pans until something lies under the finger has not taken its place there', async () => {
  const { level, thing, other, told } = await openThings();
  const layer = level.node.add(node('layer', { size: [900, 600] })({}), -1);
  for (const each of [thing, other]) layer.adopt(each);
  pan(layer, { within: between({ xMin: -100, xMax: 0 }) });
  drag(thing, onto(other), nothing);
  const stirs = vi.spyOn(level.node.get(Springs)!, 'stir');
  await play(finger([100, -200], [-200, 200]));
  expect([Math.round(layer.x), told()]).toEqual([-100, '']);
  expect(stirs).not.toHaveBeenCalled();
});

test('what two fingers drop somewhere, and what vanishes there, was dropped once', async () => {
  const { thing, other } = await openThings();
  const drops: string[] = [];
  const hit = () => {
    thing.active = false;
    drops.push('hit');
  };
  drag(thing, onto(other), hit, { miss: () => drops.push('miss') });
  await play(atOnce(finger('thing', 'other'), finger('thing', [20, 0], 0.5)));
  expect(drops).toEqual(['hit']);
});
