import { describe, expect, test as plain } from 'vitest';
import { browserProgram, openBrowser } from '../tools/browser.ts';
import { serveBuiltGame } from '../tools/built.ts';

const canPlay = browserProgram() !== undefined;
if (!canPlay && process.env.BROWSER_TEST === 'required') throw new Error('There is no Chromium to play in');

/** Left out where there is no browser to play in. A busy machine may take its time. */
export const inBrowser = (name: string, tests: () => void) =>
  describe.skipIf(!canPlay)(name, { timeout: 120_000 }, tests);

/** A test in a new player's window, which finds the built game at "/" and in which nothing may go wrong. */
export const test = plain
  // biome-ignore lint/correctness/noEmptyPattern: the runner reads there what this needs
  .extend('running', { scope: 'file' }, async ({}, { onCleanup }) => {
    const [game, browser] = await Promise.all([serveBuiltGame(), openBrowser()]);
    onCleanup(async () => {
      await browser.close();
      await game.close();
    });
    return { game, browser };
  })
  .extend('page', async ({ running: { game, browser } }, { onCleanup }) => {
    const page = await browser.newPage({ baseURL: game.address, viewport: { width: 360, height: 640 } });
    const faults: string[] = [];
    page.on('pageerror', fault => faults.push(String(fault.stack)));
    onCleanup(async () => {
      await page.close();
      expect(faults).toEqual([]);
    });
    return page;
  });
