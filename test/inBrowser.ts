/*
 * A busy machine may take seconds from one line of a test to the next, and for a single picture. So a test in a browser
 * - waits for what is to be seen, with `sees`, `rests`, `expect.poll` or the page's own `wait…`, and not for time to pass;
 *   that stays only where it may take longer without harm;
 * - looks out for what is gone after a moment, like a notice, before it makes it come;
 * - asks for `time` where it counts when something happens: a tap right after something has come, or while a video or a notice
 *   is there. The page's time then stands still but for what the test lets pass.
 */
import { setTimeout as sleep } from 'node:timers/promises';
import type { BrowserContextOptions, Page } from 'playwright-core';
import { describe, expect, inject, test as plain } from 'vitest';
import { browserProgram, openBrowser, type PageTime } from '../tools/browser.ts';
import { serveBuiltGame } from '../tools/built.ts';
import { copyBuilt } from './builtOnce.ts';

const canPlay = browserProgram() !== undefined;
if (!canPlay && process.env.BROWSER_TEST === 'required') throw new Error('There is no Chromium to play in');

/** Milliseconds after which what a test waits for won't come any more. */
const PATIENCE = 100_000;

async function run() {
  const [game, browser] = await Promise.all([
    serveBuiltGame(folder => copyBuilt(inject('builder'), folder)),
    openBrowser(),
  ]);
  return { game, browser };
}

/** A new player's window, which finds the built game at "/" and in which nothing may go wrong. */
export async function openWindow(
  { game, browser }: Awaited<ReturnType<typeof run>>,
  onCleanup: (cleanup: () => Promise<void>) => void,
  options?: BrowserContextOptions,
) {
  const page = await browser.newPage({ baseURL: game.address, viewport: { width: 360, height: 640 }, ...options });
  page.setDefaultTimeout(PATIENCE);
  const faults: string[] = [];
  page.on('pageerror', fault => faults.push(String(fault.stack)));
  onCleanup(async () => {
    await page.close();
    expect(faults).toEqual([]);
  });
  return page;
}

/** Milliseconds that pass at once. */
const WHILE = 50;

/** Stops a window's time before anything is opened there: `passes` and `until` let it go on, never faster than anywhere. */
export async function stopTime({ clock }: Page): Promise<PageTime> {
  const now = Date.now();
  await clock.install({ time: now - 3_600_000 });
  await clock.pauseAt(now);
  return {
    passes: milliseconds => clock.runFor(milliseconds),
    async until(happening) {
      let isOver = false;
      const end = () => {
        isOver = true;
      };
      happening.then(end, end);
      while (!isOver) await Promise.all([clock.runFor(WHILE), sleep(WHILE)]);
      return happening;
    },
  };
}

export const test = plain
  // biome-ignore lint/correctness/noEmptyPattern: the runner reads there what this needs
  .extend('running', { scope: 'file' }, async ({}, { onCleanup }) => {
    const running = await run();
    onCleanup(async () => {
      await running.browser.close();
      await running.game.close();
    });
    return running;
  })
  .extend('page', ({ running }, { onCleanup }) => openWindow(running, onCleanup))
  .extend('time', ({ page }) => stopTime(page));

/** Left out where there is no browser to play in. That the game is built and served takes nothing of any test's time. */
export const inBrowser = (name: string, tests: () => void) =>
  describe.skipIf(!canPlay)(name, { timeout: 2 * PATIENCE }, () => {
    test.beforeAll(({ running }) => void running, 900_000);
    tests();
  });
