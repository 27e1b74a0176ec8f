import { accessSync, constants } from 'node:fs';
import { delimiter, resolve } from 'node:path';
import { chromium, type Page } from 'playwright-core';
import type { Point } from '../src/engine/geometry.ts';
import type { openView } from '../src/engine/view/view.ts';

/** What the page shows of itself; only code that runs there can use it. */
declare const tolvarin: ReturnType<typeof openView>;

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

export async function openBrowser() {
  const executablePath = browserProgram();
  if (!executablePath) throw new Error('No Chromium on the PATH; the setting CHROMIUM can name one');
  // Pictures are pressed with a font of their own; a player's browser has the machine's.
  const env = { ...process.env, FONTCONFIG_FILE: undefined };
  return chromium.launch({ executablePath, env, args: ['--disable-background-networking'] });
}

/** A node by its name or path, or a point of the play area. */
type Place = string | Point;

/** Someone with a mouse in front of a page, who knows the nodes by their names. */
export function playerOf(page: Page) {
  const placeOf = (place: Place) =>
    page.evaluate(place => {
      if (typeof place !== 'string') return tolvarin.screen.placeOf(place);
      const node = tolvarin.nodeAt(place);
      if (!node) throw new Error(`There is no node "${place}"`);
      const { x, y, width, height } = node.worldBox;
      return tolvarin.screen.placeOf({ x: x + width / 2, y: y + height / 2 });
    }, place);

  /** On to another place, or as far to the right and up as the numbers say. */
  async function drag(place: Place, way: Place | [right: number, up: number]) {
    const from = await placeOf(place);
    const scale = await page.evaluate(() => tolvarin.screen.scale);
    const to = Array.isArray(way) ? { x: from.x + way[0] * scale, y: from.y - way[1] * scale } : await placeOf(way);
    await page.mouse.move(from.x, from.y);
    await page.mouse.down();
    await page.mouse.move(to.x, to.y, { steps: 10 });
    await page.mouse.up();
  }

  return {
    placeOf,
    drag,
    tap: (place: Place) => drag(place, [0, 0]),
    /** Waits until the running scene has such a node. */
    sees: (path: string) => page.waitForFunction(path => tolvarin.nodeAt(path)?.alive, path),
  };
}
