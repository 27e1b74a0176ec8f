import { levels } from 'virtual:levels';
import { expect, test, vi } from 'vitest';
import { opacities } from '../../tools/press/press.ts';
import { sheets } from '../../tools/press/sheets.ts';
import { seeing } from '../../tools/press/silhouette.ts';
import { type Box, boxAround, centre, minus, type Point } from '../engine/geometry.ts';
import { Label } from '../engine/label.ts';
import { Node } from '../engine/node.ts';
import { AREA } from '../engine/scenes.ts';
import { Sprite } from '../engine/sprite.ts';
import { drag, play, wait } from '../engine/testing/play.ts';
import { addressOf } from '../engine/textures.ts';
import type { Shape } from '../level/mechanics/boxes.ts';
import { openLevel } from '../level/testing/openLevel.ts';

/** Each thing with what a level compared it with. */
const judged = vi.hoisted(() => new Map<Shape, Set<Shape>>());

vi.mock(import('../level/mechanics/overlap.ts'), async original => {
  const { overlap, reached } = await original();
  const note = (thing: Shape, ...others: Shape[]) =>
    judged.set(thing, new Set([...(judged.get(thing) ?? []), ...others]));
  return {
    overlap: (a, b) => note(a, b) && overlap(a, b),
    reached: (thing, targets) => note(thing, ...targets) && reached(thing, targets),
  };
});
const { overlap } = await vi.importActual<typeof import('../level/mechanics/overlap.ts')>(
  '../level/mechanics/overlap.ts',
);

/** So far the game may be mistaken about what is drawn. */
const GRACE = 12;
/** The pictures are looked at in steps of so many pixels. */
const STEP = 4;

const entries = new Map([...sheets.all()].map(([, entry]) => [addressOf(entry), entry]));
const prints = new Map<string, Promise<Point[]>>();

async function look(address: string) {
  const entry = entries.get(address)!;
  const { width, height } = entry.draw();
  const [columns, rows] = [width, height].map(length => Math.max(1, Math.round(length / STEP)));
  const print = await opacities(await entry.press(), columns, rows);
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

/** All points of the world where one sees the node or what it carries. */
async function seenOf(node: Node): Promise<Point[]> {
  const picture = node.get(Sprite)?.picture;
  const words = node.get(Label);
  const { x, y, width, height } = node.frame;
  const parts = picture ? await solidParts(picture) : [];
  const own = words ? [...spread(words.box)] : parts.map(part => ({ x: x + part.x * width, y: y + part.y * height }));
  const carried = node.children.filter(child => child.active && child.opacity).map(seenOf);
  return [...own.map(point => node.worldPoint(point)), ...(await Promise.all(carried)).flat()];
}

/** What nobody sees is a place that only counts. */
async function pointsOf(shape: Shape) {
  if (!(shape instanceof Node)) return [...spread(shape)];
  const seen = await seenOf(shape);
  return seen.length ? seen : [...spread(shape.frame)].map(point => shape.worldPoint(point));
}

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

test.each(Object.keys(levels))('%s judges what touches as one sees it', async name => {
  judged.clear();
  const { node } = await openLevel(name);
  for (const thing of [...node.branch()].filter(each => each.alive && each.hears('touchmove'))) {
    const { x, y } = centre(thing.worldBox);
    await play(drag([x - AREA.width / 2, y - AREA.height / 2], [20, 0], 0.05));
  }
  await play(wait(0.3));
  for (const [thing, others] of judged) {
    if (!(thing instanceof Node)) continue;
    const home = thing.worldPoint();
    const goBy = (x: number, y: number) => {
      thing.position = thing.parent!.localPoint({ x: home.x + x, y: home.y + y });
    };
    const points = await pointsOf(thing);
    for (const other of others) {
      if (other === thing) continue;
      const target = await pointsOf(other);
      const way = minus(centre(boxAround(target)), centre(boxAround(points)));
      const onTarget = points.map(({ x, y }) => ({ x: x + way.x, y: y + way.y }));
      for (const [side, { x, y }] of Object.entries(sides)) {
        const touchesAt = (distance: number) => {
          goBy(way.x + distance * x, way.y + distance * y);
          return overlap(thing, other);
        };
        // In a broad strip they meet early, and what only passes between two points of the other is not missed.
        const [apart, over] = [2 * STEP, STEP].map(breadth => wayOut(onTarget, target, { x, y }, breadth));
        const pair = `${thing.name}, ${side} ${other instanceof Node ? other.name : 'a box'}`;
        expect.soft(touchesAt(apart + GRACE), `${pair} and ${GRACE} px clear of it, touches it. ${advice}`).toBe(false);
        expect.soft(touchesAt(over - GRACE), `${pair} and ${GRACE} px over it, doesn't touch it. ${advice}`).toBe(true);
      }
    }
    goBy(0, 0);
  }
});
