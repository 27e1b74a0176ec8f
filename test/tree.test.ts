import { readdirSync, readFileSync } from 'node:fs';
import { posix } from 'node:path';
import { expect, test } from 'vitest';

/** The folders of `src/`, in the order in which the README lists them. */
const folders = [...readFileSync('README.md', 'utf8').matchAll(/^ {2}(\w+)\/ /gm)].map(([, name]) => name);
const placeOf = (file: string) => folders.indexOf(file.split('/')[0]);

const scripts = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .map(file => file.replaceAll('\\', '/'))
  .filter(file => file.endsWith('.ts') && placeOf(file) >= 0 && !/\.test\.ts$|\/testing\//.test(file));

test('each folder needs only those above it in the list', () => {
  const arrows = scripts.flatMap(file =>
    [...readFileSync(`src/${file}`, 'utf8').matchAll(/(?:from|import\(?) ?'(\.[^']+)'/g)].map(([, path]) => ({
      file,
      needed: posix.join(posix.dirname(file), path),
    })),
  );
  expect(arrows.length).toBeGreaterThan(1000);
  expect(arrows.filter(({ file, needed }) => placeOf(needed) < 0 || placeOf(needed) > placeOf(file))).toEqual([]);
});
