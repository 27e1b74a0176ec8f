import { expect, test, vi } from 'vitest';
import { opacities, press } from '../../tools/press/press.ts';
import { sheets } from '../../tools/press/sheets.ts';
import { seeing } from '../../tools/press/silhouette.ts';
import { type Box, boxAround, carry, centre, minus, type Point, type Transform } from '../engine/geometry.ts';
import { Label } from '../engine/label.ts';
import { Node } from '../engine/node.ts';
import { AREA, stage } from '../engine/scenes.ts';
import { type Silhouette, shifted, silhouetteOf, silhouettesOf, touch } from '../engine/silhouettes.ts';
import { Sprite } from '../engine/sprite.ts';
import { drag, type Move, play, wait } from '../engine/testing/play.ts';
import { addressOf } from '../engine/textures.ts';
import type { Shape } from '../level/mechanics/boxes.ts';
import { everyLevel } from '../level/testing/everyLevel.ts';
import { openLevel } from '../level/testing/openLevel.ts';

const { compared, plays } = vi.hoisted(() => ({
  /** Hears of every two things that a level compares. */
  compared: { tell(_thing: Shape, _other: Shape) {} },
  /** The moves of each level's rows. */
  plays: new Map<string, (Move | Move[])[]>(),
}));

vi.mock(import('../level/mechanics/overlap.ts'), async original => {
  const { isSeen, overlap, reached, ...others } = await original();
  return {
    ...others,
    isSeen(thing, ...covers) {
      for (const cover of covers) compared.tell(cover, thing);
      return isSeen(thing, ...covers);
    },
    overlap(a, b) {
      compared.tell(a, b);
      return overlap(a, b);
    },
    reached(thing, targets) {
      for (const target of targets) compared.tell(thing, target);
      return reached(thing, targets);
    },
  };
});

vi.mock(import('../level/testing/solve.ts'), () => ({
  solve(rows) {
    for (const [name, { wrong = [], win }] of Object.entries(rows))
      plays.set(name, [...(plays.get(name) ?? []), wrong, win]);
  },
}));
// With the rows come the few tests that a family has of its own.
import.meta.glob('./*/*.test.ts', { eager: true });

/** So far the game may be mistaken about what is drawn. */
const GRACE = 12;
/** The pictures are looked at in steps of so many pixels. */
const STEP = 4;

const entries = new Map([...sheets.all()].map(([, entry]) => [addressOf(entry), entry]));
const prints = new Map<string, Promise<Point[]>>();

/** What lies beyond the picture's frame counts for nothing. */
async function look(address: string) {
  const { draw, format } = entries.get(address.replace(/[?#].*/, ''))!;
  const { svg, width, height } = draw();
  const [columns, rows] = [width, height].map(length => Math.max(1, Math.round(length / STEP)));
  const print = await opacities(await press(svg, format), columns, rows);
  const solid = print.some(opacity => opacity >= seeing.solid * 255) ? seeing.solid * 255 : 1;
  return [...print.keys()]
    .filter(pixel => print[pixel] >= solid)
    .map(pixel => ({ x: ((pixel % columns) + 0.5) / columns, y: 1 - (Math.floor(pixel / columns) + 0.5) / rows }));
}

/** Where a pressed picture is solid, as parts of its width and height. */
function solidParts(address: string) {
  if (!prints.has(address)) prints.set(address, look(address));
  return prints.get(address)!;
}

/** Points all over a box. */
function* spread({ x, y, width, height }: Box): Generator<Point> {
  for (let up = 0; up <= height; up += STEP)
    for (let across = 0; across <= width; across += STEP) yield { x: x + across, y: y + up };
}

/** Something that is drawn, or a place without a picture. */
interface Drawn {
  picture?: string;
  box: Box;
  toWorld: Transform;
}

/** Everything that one sees of the node and of what it carries. */
function drawnOn(node: Node): Drawn[] {
  const { frame, toWorld } = node;
  const picture = node.get(Sprite)?.picture;
  const words = node.get(Label);
  const own = words ? [{ box: words.box, toWorld }] : picture ? [{ picture, box: frame, toWorld }] : [];
  return [...own, ...node.children.filter(child => child.active && child.opacity).flatMap(drawnOn)];
}

const IN_PLACE: Transform = { a: 1, b: 0, c: 0, d: 1, x: 0, y: 0 };

/** What nobody sees is a place that only counts. */
function drawnOf(shape: Shape): Drawn[] {
  if (!(shape instanceof Node)) return [{ box: shape, toWorld: IN_PLACE }];
  const drawn = drawnOn(shape);
  return drawn.length ? drawn : [{ box: shape.frame, toWorld: shape.toWorld }];
}

/** All points of the world where one sees it. */
async function pointsOf(drawn: Drawn[]) {
  const parts = drawn.map(async ({ picture, box, toWorld }) => {
    const { x, y, width, height } = box;
    const own = picture
      ? (await solidParts(picture)).map(part => ({ x: x + part.x * width, y: y + part.y * height }))
      : [...spread(box)];
    return own.map(point => carry(toWorld, point));
  });
  return (await Promise.all(parts)).flat();
}

/** Two things as they were when a level first compared them, looking like this. */
interface Pair {
  names: [string, string];
  drawn: [Drawn[], Drawn[]];
  /** What the game takes them for. */
  taken: [Silhouette[], Silhouette[]];
}

const nameOf = (shape: Shape) => (shape instanceof Node ? shape.name : 'a box');
const takenFor = (shape: Shape) => (shape instanceof Node ? silhouettesOf(shape) : [silhouetteOf(shape)]);

/** All pairs that the level compares while this is played. */
async function pairsIn(name: string, plays: Move[][]) {
  const pairs = new Map<string, Pair>();
  compared.tell = (thing, other) => {
    if (thing === other) return;
    const drawn: Pair['drawn'] = [drawnOf(thing), drawnOf(other)];
    const names: Pair['names'] = [nameOf(thing), nameOf(other)];
    const looks = [names, drawn.map(parts => parts.map(({ picture }) => picture))].join();
    if (!pairs.has(looks)) pairs.set(looks, { names, drawn, taken: [takenFor(thing), takenFor(other)] });
  };
  for (const moves of plays) {
    await openLevel(name);
    await play(...moves, wait(1));
  }
  compared.tell = () => {};
  return [...pairs.values()];
}

/** A little pull at everything that can be dragged. */
const tug: Move = function* (hand) {
  for (const thing of [...stage().branch()].filter(each => each.alive && each.hears('touchmove'))) {
    const { x, y } = centre(thing.worldBox);
    yield* drag([x - AREA.width / 2, y - AREA.height / 2], [20, 0], 0.05)(hand);
  }
};

/** How far the points reach to this side, in each strip that leads there. */
function reach(points: Point[], side: Point, breadth: number) {
  const strips = new Map<number, number>();
  for (const { x, y } of points) {
    const strip = Math.round((side.x ? y : x) / breadth);
    strips.set(strip, Math.max(strips.get(strip) ?? -Infinity, x * side.x + y * side.y));
  }
  return strips;
}

/** How far the thing has to go to this side until one sees it just leave the other. */
function wayOut(thing: Point[], other: Point[], side: Point, breadth: number) {
  const back = reach(thing, { x: -side.x, y: -side.y }, breadth);
  const ways = [...reach(other, side, breadth)].map(([strip, edge]) => edge + (back.get(strip) ?? -Infinity));
  return Math.max(...ways);
}

const advice =
  'Draw their pictures as large as they stand in the scene, and what belongs to them neither faint nor thin';

const sides = { 'left of': { x: -1, y: 0 }, 'right of': { x: 1, y: 0 }, below: { x: 0, y: -1 }, above: { x: 0, y: 1 } };

test.each(everyLevel)('%s judges what touches as one sees it', async name => {
  const rows = plays.get(name);
  if (!rows) throw new Error(`${name} has no row in its family's test`);
  for (const { names, drawn, taken } of await pairsIn(name, [[tug], ...rows.map(moves => [moves].flat())])) {
    const [points, target] = await Promise.all(drawn.map(pointsOf));
    const way = minus(centre(boxAround(target)), centre(boxAround(points)));
    const onTarget = points.map(({ x, y }) => ({ x: x + way.x, y: y + way.y }));
    for (const [side, { x, y }] of Object.entries(sides)) {
      const touchesAt = (distance: number) => {
        const there = shifted(taken[0], { x: way.x + distance * x, y: way.y + distance * y });
        return there.some(one => taken[1].some(other => touch(one, other)));
      };
      // In a broad strip they meet early, and what only passes between two points of the other is not missed.
      const [apart, over] = [2 * STEP, STEP].map(breadth => wayOut(onTarget, target, { x, y }, breadth));
      const pair = `${names[0]}, ${side} ${names[1]}`;
      expect.soft(touchesAt(apart + GRACE), `${pair} and ${GRACE} px clear of it, touches it. ${advice}`).toBe(false);
      expect.soft(touchesAt(over - GRACE), `${pair} and ${GRACE} px over it, doesn't touch it. ${advice}`).toBe(true);
    }
  }
});
