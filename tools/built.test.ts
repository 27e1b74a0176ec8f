/*
 * Holds back the opening of a requested file for 200 ms, then updates or closes the game
 * meanwhile, to see that the file is still there when its opening goes on.
 */
import fs from 'node:fs';
import { mkdir, writeFile } from 'node:fs/promises';
import { get } from 'node:http';
import { join } from 'node:path';
import { expect, onTestFinished, test, vi } from 'vitest';
import { serveBuiltGame } from './built.ts';

test.each(['update', 'close'] as const)('%s waits for a file that is just being opened', async end => {
  const game = await serveBuiltGame(async folder => {
    // `update` reads the folder to rename, here `build`, out of this `src`.
    await writeFile(join(folder, 'index.html'), '<script src="./build/index.js"></script>');
    await mkdir(join(folder, 'build'));
    await writeFile(join(folder, 'build/index.js'), '');
  });
  // A second `close` would fail, as its folder is already removed.
  if (end !== 'close') onTestFinished(game.close);
  // A busy disk.
  const { open, existsSync } = fs;
  const isThere = vi.fn(existsSync);
  const opening = vi.spyOn(fs, 'open').mockImplementation((file, ...how) => {
    setTimeout(() => isThere(file) && open(file, ...how), 200);
  });
  // Destroying the request before an answer emits an error, which would be thrown if nobody
  // listened.
  const page = get(`${game.address}build/index.js`).on('error', () => {});
  await expect.poll(() => opening).toHaveBeenCalled();
  page.destroy();
  await game[end]();
  // Had `update` or `close` not waited, there would be no result yet, or `false`.
  expect(isThere).toHaveReturnedWith(true);
});
