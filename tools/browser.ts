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

export async function openBrowser(...settings: string[]) {
  const executablePath = browserProgram();
  if (!executablePath) throw new Error('No Chromium on the PATH; the setting CHROMIUM can name one');
  // Pictures are pressed with a font of their own; a player's browser has the machine's.
  const env = { ...process.env, FONTCONFIG_FILE: undefined };
  return chromium.launch({ executablePath, env, args: ['--disable-background-networking', ...settings] });
}

/** A node by its name or path, or a point of the play area. */
type Place = string | Point;
/** On to another place, or as far to the right and up as the numbers say. */
export type Way = Place | [right: number, up: number];

/** In the page. */
const openLevel = (name: string) =>
  new Promise<void>((ready, fail) => {
    tolvarin.openScene(name, (fault, scene) => {
      if (fault) fail(fault);
      else scene!.children[0].on('allUsefulResDownloaded', () => ready());
    });
  });

/** The time of a page that has one of its own. */
export interface PageTime {
  /** Lets so many milliseconds pass. */
  passes(milliseconds: number): Promise<unknown>;
  /** Lets as much pass as this takes to happen. */
  until<Result>(happening: Promise<Result>): Promise<Result>;
}

/** Elsewhere it passes by itself. */
const commonTime: PageTime = { passes: async () => {}, until: happening => happening };

export type Player = ReturnType<typeof playerOf>;

/** Someone with a mouse and a keyboard in front of a page, who knows the nodes by their names. */
export function playerOf(page: Page, time = commonTime) {
  const { mouse, keyboard } = page;

  const placeOf = (place: Place) =>
    page.evaluate(place => {
      if (typeof place !== 'string') return tolvarin.screen.placeOf(place);
      const node = tolvarin.nodeAt(place);
      if (!node) throw new Error(`There is no node "${place}"`);
      const { x, y, width, height } = node.worldBox;
      return tolvarin.screen.placeOf({ x: x + width / 2, y: y + height / 2 });
    }, place);

  async function tap(place: Place, times = 1) {
    const { x, y } = await placeOf(place);
    await mouse.click(x, y, { clickCount: times });
    await time.passes(100);
  }

  /** Presses there, goes one way after the other, and stays there with the button down. */
  async function press(place: Place, ...ways: Way[]) {
    const scale = await page.evaluate(() => tolvarin.screen.scale);
    let { x, y } = await placeOf(place);
    await mouse.move(x, y);
    await mouse.down();
    for (const way of ways) {
      const from = { x, y };
      ({ x, y } = Array.isArray(way) ? { x: x + way[0] * scale, y: y - way[1] * scale } : await placeOf(way));
      for (const part of [1 / 3, 2 / 3, 1]) {
        await mouse.move(from.x + part * (x - from.x), from.y + part * (y - from.y));
        // Two pictures: between them the game has surely taken a step, and seen the finger there.
        await time.passes(32);
      }
    }
  }

  return {
    keyboard,
    placeOf,
    tap,
    press,
    async drag(place: Place, ...ways: Way[]) {
      await press(place, ...ways);
      await mouse.up();
    },
    /** Puts a second finger there: it lands together with the next press. */
    async plant(place: Place) {
      await keyboard.down('Shift');
      await tap(place);
      await keyboard.up('Shift');
    },
    /** Waits until the scene, its panels and its pictures are there. */
    seesAll: () => time.until(page.waitForFunction(() => tolvarin.isReady)),
    /** Goes to a level and waits until it can be played. */
    async opens(level: string) {
      await time.until(page.waitForFunction(() => tolvarin.isReady));
      await time.until(page.evaluate(openLevel, level));
    },
    /** Waits until the running scene has such a node. */
    sees: (path: string) => time.until(page.waitForFunction(path => tolvarin.nodeAt(path)?.alive, path)),
    /** Waits until it is there, and all that it stands on is where it wanted to go. */
    rests: (path: string) =>
      time.until(
        page.waitForFunction(path => {
          let node = tolvarin.nodeAt(path);
          if (!node?.alive) return false;
          while (node && !node.running()) node = node.parent;
          return !node;
        }, path),
      ),
  };
}
