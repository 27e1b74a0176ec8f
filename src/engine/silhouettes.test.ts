/*
 * Checks which parts of a node count as visible and which node a finger means, down to the empty
 * squares of a picture. One small picture with an empty corner serves throughout, mirrored,
 * turned, stretched or stacked. Plans are built directly, without opening a scene; x grows to the
 * right and y upwards from the middle of the parent.
 */
import { expect, test } from 'vitest';
import { label } from './label.ts';
import type { Node } from './node.ts';
import { node, type Placing, type Plan } from './plan.ts';
import { keepSilhouettes, seenPart, silhouettesOf, touch } from './silhouettes.ts';
import { sprite } from './sprite.ts';
import { nodeUnder } from './touches.ts';

/** 16 × 16 pixels are 2 × 2 squares; the upper right one is empty. */
const pictures = { sail: { path: 'sail.png', width: 16, height: 16, drawn: btoa(String.fromCharCode(0b1101)) } };
// The lowest bit is the upper left square and the next one the upper right, here 0; the two lower
// squares follow.
keepSilhouettes(pictures);

/**
 * At 100 × 100 around (0, 0), each square covers a quarter of 50 × 50, and the empty one reaches
 * from (0, 0) to (50, 50).
 */
const sail = (placing?: Placing, ...children: Plan[]) =>
  sprite('sail', 'sail', { size: [100, 100], ...placing }, ...children);
const make = (plan: Plan): Node => plan(pictures);

// Each row gives a thing, the middle of a speck and whether they meet. A carried sail at (100,
// 100) begins at 50, so (80, 80) lies in its drawn lower left quarter. A square of 100 turned by
// 45 degrees reaches about 71 along the axes: (60, 0) is inside, (60, 60) is not.
test.each<[string, Plan, [x: number, y: number], boolean]>([
  ['what is drawn', sail(), [-20, -20], true],
  ['an empty corner', sail(), [20, 20], false],
  ['a corner that was mirrored away', sail({ scale: [-1, 1] }), [-20, 20], false],
  ['what was mirrored into the corner', sail({ scale: [-1, 1] }), [20, -20], true],
  ['what was turned into the corner', sail({ rotation: 180 }), [20, 20], true],
  ['what was stretched', sail({ size: [400, 400] }), [-20, -20], true],
  ['what a stretched picture leaves empty', sail({ size: [400, 400] }), [20, 20], false],
  ['something that it carries', sail({}, sail({ at: [100, 100] })), [80, 80], true],
  ['something that is hidden on it', sail({}, sail({ at: [100, 100], active: false })), [80, 80], false],
  ['something that has faded on it', sail({}, sail({ at: [100, 100], opacity: 0 })), [80, 80], false],
  ['a place on it, which nobody sees', sail({}, node('', { size: [300, 300] })), [80, 80], false],
  ['a place that only counts', node('', { size: [100, 100], rotation: 45 }), [60, 0], true],
  ['the corner of its upright box', node('', { size: [100, 100], rotation: 45 }), [60, 60], false],
  ['words', label('', '你好', { size: [600, 80] }), [30, 0], true],
  ['the room beside the words', label('', '你好', { size: [600, 80] }), [100, 0], false],
])('a speck meets %s', (_, plan, at, meets) => {
  const [speck] = silhouettesOf(make(node('speck', { at, size: [2, 2] })));
  expect(silhouettesOf(make(plan)).some(silhouette => touch(speck, silhouette))).toBe(meets);
});

test('of what lies behind something one sees the rest, and all that its empty parts leave free', () => {
  const behind = silhouettesOf(make(node('', { size: [80, 80] })));
  // Covers x from 0 to 80, and so the right half of what lies behind, which ends at 40.
  const board = silhouettesOf(make(node('', { at: [40, 0], size: [80, 80] })));
  expect(seenPart(behind, board)).toBeCloseTo(0.5);
  expect(seenPart(behind, silhouettesOf(make(sail({ size: [80, 80] }))))).toBeCloseTo(0.25);
  // The sail's only gap, its upper right quarter, lies within the half that the board covers.
  expect(seenPart(behind, [...board, ...silhouettesOf(make(sail({ size: [80, 80] })))])).toBeCloseTo(0);
});

// The neighbour spans x from 30 to 50 and y from -2 to 50, partly in the empty corner of the front
// thing. (28, 28) misses it by 2; (-100, 12) lies 17 above the pebble, on a drawn part of the
// ground, and still means the pebble.
test.each([
  ['the front thing in its middle, also through a hole', [10, 10], 'front'],
  ['what one sees through an empty corner', [36, 40], 'neighbour'],
  ['what one sees beside the front thing, but within its box', [44, 8], 'neighbour'],
  ['something small from beside it', [-100, 12], 'pebble'],
  ['what it only just misses, in the empty corner of something else', [28, 28], 'neighbour'],
])('a finger takes %s', (_, [x, y], taken) => {
  const thing = (name: string, placing: Placing) => sprite(name, 'sail', { size: [100, 100], ...placing });
  // Turned by 180 degrees, its empty quarter is the lower left one, away from the places tried
  // here.
  const ground = thing('ground', { at: [0, 0], size: [400, 400], rotation: 180 });
  const neighbour = thing('neighbour', { at: [40, 24], size: [20, 52] });
  const pebble = thing('pebble', { at: [-100, -20], size: [30, 30] });
  const scene = make(node('', { size: [640, 640] }, ground, pebble, neighbour, thing('front', {})));
  for (const each of scene.children) each.on('touchend', () => {});
  expect(nodeUnder({ x, y }, scene)?.name).toBe(taken);
});

test('in the empty corner of a thing a finger means that, but the ground where it slides', () => {
  const ground = make(node('ground', { size: [640, 640] }, sail({ size: [200, 200] })));
  for (const each of [ground, ...ground.children]) each.on('touchmove', () => {});
  // Asks anew each time, as the answer changes with `slides`. (70, 70) is in the sail's empty
  // quarter, which reaches to 100.
  const taken = () => nodeUnder({ x: 70, y: 70 }, ground)?.name;
  expect(taken()).toBe('sail');
  ground.slides = true;
  expect(taken()).toBe('ground');
});
