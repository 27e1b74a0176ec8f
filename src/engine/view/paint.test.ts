import { expect, test } from 'vitest';
import { Drawing } from '../drawing.ts';
import { mask } from '../mask.ts';
import { node, type Plan } from '../plan.ts';
import type { Context } from './canvas.ts';
import { paint } from './paint.ts';

/** Its shapes can't be drawn. */
const broken = node('broken', { with: () => [Object.assign(new Drawing(), { shapes: [null] })] });

test.each<[string, Plan]>([
  ['a frame', node('frame', { size: [100, 100], clips: true }, broken)],
  ['a mask', mask('window', { size: [100, 100] }, broken)],
])('what fails to be painted leaves nothing cut off by %s', (_, plan) => {
  let kept = 0;
  const context = new Proxy({ save: () => kept++, restore: () => kept-- } as Partial<Context>, {
    get: (known, name: keyof Context) => known[name] ?? (() => {}),
  });
  expect(() => paint(plan({}), { a: 1, b: 0, c: 0, d: -1, x: 0, y: 0 }, context as Context)).toThrow();
  expect(kept).toBe(0);
});
