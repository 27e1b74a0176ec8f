import { expect, test } from 'vitest';
import { label } from '../label.ts';
import { mask } from '../mask.ts';
import { node, type Plan } from '../plan.ts';
import type { Context } from './canvas.ts';
import { paint, View } from './paint.ts';

const words = label('', '坏了');

test.each<[string, Plan]>([
  ['a frame', node('frame', { size: [100, 100], clips: true }, words)],
  ['a mask', mask('window', { size: [100, 100] }, words)],
])('what fails to be painted leaves nothing cut off by %s', (_, plan) => {
  let kept = 0;
  const fillText = () => {
    throw new Error('no');
  };
  const context = new Proxy({ save: () => kept++, restore: () => kept--, fillText } as Partial<Context>, {
    get: (known, name: keyof Context) => known[name] ?? (() => {}),
  }) as Context;
  const screen = { x: -100, y: -100, width: 200, height: 200 };
  const { sights } = new View(plan({}), { a: 1, b: 0, c: 0, d: -1, x: 0, y: 0 }, screen, screen);
  expect(() => paint(sights, { context, left: 0, top: 0 }, screen)).toThrow('no');
  expect(kept).toBe(0);
});
