import type { Browser, Page } from 'playwright-core';
import { afterAll, afterEach, beforeAll, describe, expect, test } from 'vitest';
import type { Touch, TouchEvent } from '../src/engine/touches.ts';
import type { openView } from '../src/engine/view/view.ts';
import { LevelPlayedResultType } from '../src/level/LevelPlayedResultType.ts';
import { browserProgram, openBrowser, playerOf } from '../tools/browser.ts';
import { serveBuiltGame } from '../tools/built.ts';

declare const tolvarin: ReturnType<typeof openView>;

const canPlay = browserProgram() !== undefined;
if (!canPlay && process.env.BROWSER_TEST === 'required') throw new Error('There is no Chromium to play in');

describe.skipIf(!canPlay)('the built game in a browser', { timeout: 60_000 }, () => {
  let game: Awaited<ReturnType<typeof serveBuiltGame>>;
  let browser: Browser;
  beforeAll(async () => {
    [game, browser] = await Promise.all([serveBuiltGame(), openBrowser()]);
  }, 120_000);
  afterEach(() => Promise.all(browser.contexts().map(player => player.close())));
  afterAll(async () => {
    await browser?.close();
    await game?.close();
  });

  /** A new player's page; `prepare` may spoil something first. */
  async function open(prepare: (page: Page) => Promise<unknown> = async () => {}) {
    const page = await browser.newPage({ viewport: { width: 1280, height: 720 } });
    const faults: string[] = [];
    page.on('pageerror', fault => faults.push(String(fault.stack)));
    await prepare(page);
    await page.goto(game.address);
    const player = playerOf(page);
    await player.sees('button3');
    return { page, faults, ...player };
  }

  test('leads with a mouse from the hub to the levels and back, and goes on there', async () => {
    const { page, faults, tap, drag, sees } = await open();
    const ready = (name: string) =>
      page.waitForFunction(name => tolvarin.nodeAt(name)?.hears('touchstart', 'touchend'), name);
    const solve = async (name: string, move: () => Promise<unknown>, leaveBy: string) => {
      await ready(name);
      await move();
      await sees(leaveBy);
      await page.waitForTimeout(500);
      await tap(leaveBy);
    };
    await tap('button3');
    await solve('baby', () => tap('baby'), 'traitFunctionV2Next');
    await solve('meat', () => drag('meat', 'fire'), 'traitFunctionV2Next');
    await solve('cabbage', () => tap('cabbage'), 'home');
    await sees('button3');

    await page.reload();
    await sees('button3');
    expect(await page.evaluate(() => localStorage.getItem('lastLevel2'))).toBe('4');
    await tap('button3');
    await sees('levelIndexRichText');
    await page.goBack();
    await sees('button3');
    expect(faults).toEqual([]);
  });

  test('feels a trembling tap, a second finger and a touch that the window loses', async () => {
    const { page, placeOf, faults } = await open();
    await page.evaluate(() => {
      const heard: string[] = [];
      const tell = (touch: Touch) => `${Math.round(touch.location.x)}:${Math.round(touch.location.y)}`;
      const ground = tolvarin.scene.children[0];
      for (const kind of ['touchmove', 'touchend', 'touchcancel'])
        ground.on(kind, ({ touch, touches }: TouchEvent) =>
          heard.push(`${kind.slice(5)} ${kind === 'touchend' && touch.isTap ? 'tap' : touches.map(tell).join(' ')}`),
        );
      Object.assign(globalThis, { heard });
    });
    const heard = () => page.evaluate(() => (globalThis as any).heard.splice(0).join(', '));
    const { mouse, keyboard } = page;
    const [here, there] = [await placeOf({ x: 100, y: 40 }), await placeOf({ x: 200, y: 40 })];
    const scale = (there.x - here.x) / 100;

    await mouse.move(here.x, here.y);
    await mouse.down();
    await mouse.move(here.x + 2, here.y + 1);
    await mouse.up();
    expect(await heard()).toBe('end tap');

    await keyboard.down('Shift');
    await mouse.click(here.x, here.y);
    await keyboard.up('Shift');
    await mouse.move(there.x, there.y);
    await mouse.down();
    await keyboard.down('z');
    await mouse.move(there.x + 50 * scale, there.y);
    await page.waitForTimeout(100);
    await mouse.up();
    await keyboard.up('z');
    expect(await heard()).toBe('move 250:40 50:40, move 50:40 250:40, end 250:40, end 50:40');

    await mouse.down();
    await page.evaluate(() => dispatchEvent(new Event('blur')));
    await mouse.up();
    await page.waitForTimeout(100);
    expect(await heard()).toBe('cancel 250:40');
    expect(faults).toEqual([]);
  });

  const spoiled: Record<string, (page: Page) => Promise<unknown>> = {
    'pictures that are not to be had': page => page.route(/\.(png|jpg)$/, route => route.fulfill({ status: 404 })),
    'no network once the game is there': page => page.route(/\.(png|jpg|json)$|\/api\//, route => route.abort()),
    async 'a store full of nonsense'(page) {
      await page.goto(game.address);
      await playerOf(page).sees('button3');
      await page.evaluate(() => {
        for (const key of Object.keys(localStorage)) localStorage.setItem(key, '{"nonsense": [');
      });
    },
  };
  test.each(Object.entries(spoiled))('plays all the same with %s', async (_, spoil) => {
    const { page, faults, tap, sees } = await open(spoil);
    await tap('button');
    for (const choice of ['range_1', 'level_1']) {
      await sees(choice);
      await tap(choice);
    }
    await sees('baby');
    await page.waitForFunction(() => tolvarin.nodeAt('baby')!.hears('touchstart', 'touchend'));
    await tap('baby');
    await page.waitForFunction(
      won =>
        [...tolvarin.scene.branch()].some(node => node.components.some(each => Object(each).playedResultType === won)),
      LevelPlayedResultType.Win,
    );
    expect(faults).toEqual([]);
  });
});
