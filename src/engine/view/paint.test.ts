/*
 * Scenes are turned into a `View` and painted on a surface that fails on purpose. The tests follow
 * a fault from the sight or component where it arises to `deliverArrivals`, where it is thrown,
 * and check that the neighbours are painted all the same.
 */
import { expect, test } from 'vitest';
import { deliverArrivals } from '../arrivals.ts';
import { Drawing, drawing } from '../drawing.ts';
import { label } from '../label.ts';
import { mask } from '../mask.ts';
import type { Node } from '../node.ts';
import { node, type Plan } from '../plan.ts';
import type { Context } from './canvas.ts';
import { paint, View } from './paint.ts';

const screen = { x: -100, y: -100, width: 200, height: 200 };
/**
 * The scene counts upwards and the screen downwards, hence the -1.
 */
const viewOf = (scene: Node) => new View(scene, { a: 1, b: 0, c: 0, d: -1, x: 0, y: 0 }, screen, screen);

/** Can't write "坏了"; tells what else it has written, and how many of its settings are still kept. */
function faultySurface() {
  const seen = { kept: 0, words: '' };
  const context = new Proxy(
    {
      // Every `save` needs its `restore`: a count other than 0 at the end would mean that a clip
      // or a setting leaks into what is painted next.
      save: () => seen.kept++,
      restore: () => seen.kept--,
      fillText(text) {
        if (text === '坏了') throw new Error('no such letters');
        seen.words += text;
      },
    } as Partial<Context>,
    { get: (known, name: keyof Context) => known[name] ?? (() => {}) },
  ) as Context;
  return { seen, surface: { context, left: 0, top: 0 } };
}

/**
 * The faulty one comes first, so the good one is painted only if the loop goes on after a fault.
 */
const words = [label('', '坏了'), label('', '好的')];

test.each<[string, Plan]>([
  ['a frame', node('frame', { size: [100, 100], clips: true }, ...words)],
  ['a mask', mask('window', { size: [100, 100] }, ...words)],
])('what fails to be painted in %s hides nothing else, and is told once', (_, plan) => {
  const { seen, surface } = faultySurface();
  const scene = plan({});
  // Each round builds a new `View` of the same nodes. The good words are written twice, but the
  // fault is remembered by node and told once.
  for (let pictures = 0; pictures < 2; pictures++) paint(viewOf(scene).sights, surface, screen);
  expect(seen).toEqual({ kept: 0, words: '好的好的' });
  expect(deliverArrivals).toThrow(/^no such letters$/);
});

test('a mark that is known by the same thing as another one is refused', () => {
  const scene = node('', {}, drawing('first'), drawing('second'), label('', '好的'))({});
  const [first, second] = scene.getAllBelow(Drawing);
  first.circle({ x: 0, y: 0 }, 9);
  // A mark is known by its first shape, so both drawings now offer the same key. `View` refuses
  // the second one and goes on to the label.
  second.shapes = first.shapes;
  expect(viewOf(scene).sights.map(({ node }) => node.name)).toEqual(['first', '']);
  expect(deliverArrivals).toThrow('"second"');
});
