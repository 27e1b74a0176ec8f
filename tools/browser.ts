import { accessSync, constants } from 'node:fs';
import { delimiter, resolve } from 'node:path';
import { type BrowserContextOptions, chromium, type Page } from 'playwright-core';
import type { Point } from '../src/engine/geometry.ts';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome', 'chrome.exe'];

const isProgram = (file: string) => {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

/** The setting CHROMIUM, or the first of its kind on the PATH. */
export const browserProgram = () =>
  process.env.CHROMIUM ||
  (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap(folder => names.map(name => resolve(folder, name)))
    .find(isProgram);

/** A browser window with a player in front of it, who knows the nodes by their names. */
export async function openPage(address: string, options: BrowserContextOptions = {}) {
  const executablePath = browserProgram();
  if (!executablePath) throw new Error('No Chromium on the PATH; the setting CHROMIUM can name one');
  // Pictures are pressed with a font of their own; a player's browser has the machine's.
  const env = { ...process.env, FONTCONFIG_FILE: undefined };
  const browser = await chromium.launch({ executablePath, env, args: ['--disable-background-networking'] });
  const page = await browser.newPage(options);
  await page.goto(address);
  return { browser, page, ...player(page) };
}

function player(page: Page) {
  /** Where a node, or a point of the play area, is on the page. A path of names leads to one among many. */
  const placeOf = (where: string | Point): Promise<Point> =>
    page.evaluate(where => {
      const { tolvarin } = globalThis as any;
      const node = typeof where === 'string' && (tolvarin.scene.find(where) ?? tolvarin.scene.named(where));
      if (typeof where === 'string' && !node) throw new Error(`There is no node "${where}"`);
      return tolvarin.screen.placeOf(node ? node.worldPoint() : where);
    }, where);

  async function drag(where: string | Point, x: number, y: number) {
    const from = await placeOf(where);
    const corner = await placeOf({ x: 0, y: 0 });
    const way = await placeOf({ x, y });
    await page.mouse.move(from.x, from.y);
    await page.mouse.down();
    await page.mouse.move(from.x + way.x - corner.x, from.y + way.y - corner.y, { steps: 10 });
    await page.mouse.up();
  }

  return { placeOf, drag, tap: (where: string | Point) => drag(where, 0, 0) };
}
