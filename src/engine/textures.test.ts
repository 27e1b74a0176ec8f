import { expect, test } from 'vitest';
import { openWith } from './testing/scene.ts';
import { textures } from './textures.ts';

test('a new scene keeps the pictures that were asked for last, and drops what there is no room for', () => {
  const large = { width: 2000, height: 1000 };
  const names = ['first', 'used again', 'third', 'fourth', 'fifth', 'sixth'];
  const closed: string[] = [];
  for (const name of names) textures.put(name, { ...large, drop: () => closed.push(name) });
  textures.ask('used again');
  openWith();
  expect(names.filter(name => textures.at(name))).toEqual(['used again', 'third', 'fourth', 'fifth', 'sixth']);
  expect(closed).toEqual(['first']);
});
