import { beforeEach, expect, test, vi } from 'vitest';
import { label } from '../../label.ts';
import { quietMachine, runOn } from '../../machine.ts';
import { Node } from '../../node.ts';
import { node, type Plan } from '../../plan.ts';
import { Sprite, type SpriteLook } from '../../sprite.ts';
import { until } from '../../testing/waiting.ts';
import { textures } from '../../textures.ts';
import { wayOut } from '../../wayOut.ts';
import type { Context } from '../canvas.ts';
import { paintSprite } from './sprite.ts';

type Drawn = number[];

/** A surface that only notes which part of a picture came where. */
function noting(drawn: Drawn[]) {
  // The canvas hands back this same context, so that what is drawn on a new canvas is noted as
  // well.
  const context = {
    canvas: { width: 0, height: 0, getContext: () => context },
    drawImage: (_: unknown, ...numbers: Drawn) => drawn.push(numbers),
  };
  return context as unknown as Context;
}

/**
 * The stub reads this variable whenever a canvas is created, so `painted` can start a fresh list
 * for each sprite.
 */
let beside: Drawn[] = [];
beforeEach(() => {
  vi.stubGlobal('document', { createElement: () => noting(beside).canvas });
  // 100 × 100 design pixels.
  textures.put('picture', { width: 100, height: 100, bitmap: { width: 200, height: 200 } });
});

function painted(width: number, height: number, look: SpriteLook) {
  const node = new Node();
  Object.assign(node, { width, height });
  const sprite = Object.assign(node.attach(new Sprite()), { picture: 'picture', ...look });
  const screen: Drawn[] = [];
  beside = [];
  paintSprite(sprite, noting(screen));
  return { screen, beside };
}

// Four numbers are the place of a whole picture; eight are the part of the bitmap, then its place.
// Downwards from 1.5 with a range of -1 the ends are 1.5 and 0.5, clamped and sorted to 0.5 and 1:
// the lower half. To the left from 1 both ends become 0, and nothing is drawn.
test.each<[SpriteLook, Drawn[]]>([
  [{}, [[-50, -50, 100, 100]]],
  [{ fill: 'up', fillStart: 0.25 }, [[0, 0, 200, 150, -50, -50, 100, 75]]],
  [{ fill: 'right', fillStart: 0.25 }, [[50, 0, 150, 200, -25, -50, 75, 100]]],
  [{ fill: 'right', fillStart: -0.5 }, [[0, 0, 100, 200, -50, -50, 50, 100]]],
  [{ fill: 'down', fillStart: 1.5, fillRange: -1 }, [[0, 100, 200, 100, -50, 0, 100, 50]]],
  [{ fill: 'left', fillStart: 1 }, []],
])('%o shows its part of the picture in its place', (look, expected) => {
  expect(painted(100, 100, look).screen).toEqual(expected);
});

/** From where to where the three parts of one side go, in pixels of the picture and of the surface. */
const side = (drawn: Drawn[], axis: 0 | 1) => {
  // The nine pieces share three columns and three rows, so the set leaves three entries for each
  // axis: start and size in the picture, then place and room on the surface.
  const parts = new Set(drawn.map(numbers => [0, 2, 4, 6].map(index => numbers[index + axis]).join(' ')));
  return [...parts];
};

// A slice of 20 is 40 pixels of the picture. At a height of 20 two such edges don't fit, so the
// scale is halved: each gets 20 of the 40 pixels on the surface, and the middle gets 0. Edges of 0
// divide to Infinity, which shrinks nothing.
test.each<[[number, number], SpriteLook['slices'], string[], string[]]>([
  [[300, 50], 20, ['0 40 0 40', '40 120 40 520', '160 40 560 40'], ['0 40 0 40', '40 120 40 20', '160 40 60 40']],
  [
    [100, 300],
    { top: 60, bottom: 10 },
    ['0 0 0 0', '0 200 0 200', '200 0 200 0'],
    ['0 120 0 120', '120 60 120 460', '180 20 580 20'],
  ],
  [[100, 20], 20, ['0 40 0 20', '40 120 20 160', '160 40 180 20'], ['0 40 0 20', '40 120 20 0', '160 40 20 20']],
])('in %o the edges %o keep their size, or shrink in proportion', ([width, height], slices, across, down) => {
  const { beside } = painted(width, height, { slices });
  expect([side(beside, 0), side(beside, 1)]).toEqual([across, down]);
});

test('without their pictures, the way back can be read, and what has words of its own keeps them', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  runOn({ ...quietMachine, picture: () => Promise.reject(new Error('offline')) });
  let isLost = false;
  textures.ask('lost', () => (isLost = true));
  // Until the failure is known, a sprite without its bitmap paints nothing at all, not even a
  // placeholder.
  await until(() => isLost);

  const lost = () => Object.assign(new Sprite(), { picture: 'lost' });
  const painted = (...children: Plan[]) => {
    const words: string[] = [];
    const act = (name: string) => (text: string) => void (name === 'fillText' && words.push(text));
    // The `set` trap has to return true, for in a module a refused assignment throws, and the
    // painter sets colours and fonts.
    const context = new Proxy({}, { get: (_, name: string) => act(name), set: () => true }) as Context;
    const root = wayOut('back', () => {}, { size: [100, 100], with: () => [lost()] }, ...children)({});
    for (const each of root.branch()) if (each.get(Sprite)) paintSprite(each.get(Sprite)!, context);
    return words.join('');
  };
  expect(painted()).toBe('返回');
  // Both sprites find the label by way of the same button, so neither writes a word. The label's
  // own text isn't noted, because the loop paints just the sprites.
  expect(painted(node('', { with: () => [lost()] }), label('', '返回'))).toBe('');
});
