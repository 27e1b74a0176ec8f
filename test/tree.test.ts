import { readdirSync, readFileSync } from 'node:fs';
import { posix } from 'node:path';
import { expect, test } from 'vitest';

/** The folders of `src/`, in the order in which the README lists them. */
const folders = [...readFileSync('README.md', 'utf8').matchAll(/^ {2}(\w+)\/ /gm)].map(([, name]) => name);
const placeOf = (file: string) => folders.indexOf(file.split('/')[0]);

const scripts = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .map(file => file.replaceAll('\\', '/'))
  .filter(file => file.endsWith('.ts') && placeOf(file) >= 0 && !/\.test\.ts$|\/testing\//.test(file));

/** Which file needs which, by whatever the pattern finds. */
const arrowsBy = (pattern: RegExp) =>
  scripts.flatMap(file =>
    [...readFileSync(`src/${file}`, 'utf8').matchAll(pattern)].map(([, path]) => ({
      file,
      needed: posix.join(posix.dirname(file), path),
    })),
  );

test('each folder needs only those above it in the list', () => {
  const arrows = arrowsBy(/(?:from|import\(?) ?'(\.[^']+)'/g);
  expect(arrows.length).toBeGreaterThan(1000);
  expect(arrows.filter(({ file, needed }) => placeOf(needed) < 0 || placeOf(needed) > placeOf(file))).toEqual([]);
});

test('no files need each other in a circle, except for their types', () => {
  let arrows = arrowsBy(/^(?:import|export) (?!type )(?:[^;=']* from )?'(\.[^']+)'/gm);
  expect(arrows.length).toBeGreaterThan(1000);
  // Whoever needs nobody is in no circle, nor is whoever nobody needs; without them, the same holds for others.
  for (let before = 0; before !== arrows.length; ) {
    before = arrows.length;
    const needy = new Set(arrows.map(({ file }) => file));
    const needed = new Set(arrows.map(arrow => arrow.needed));
    arrows = arrows.filter(arrow => needed.has(arrow.file) && needy.has(arrow.needed));
  }
  expect(arrows).toEqual([]);
});
