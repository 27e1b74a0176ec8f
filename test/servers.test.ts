import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { setTimeout as sleep } from 'node:timers/promises';
import type { Page, Route } from 'playwright-core';
import { expect, onTestFinished } from 'vitest';
import type { openView } from '../src/engine/view/view.ts';
import { playerOf } from '../tools/browser.ts';
import { inBrowser, test } from './inBrowser.ts';

declare const tolvarin: ReturnType<typeof openView>;

interface Habits {
  /** Where the game lies. */
  folder?: string;
  /** What it sends for a file that isn't there. Many send the game's page, or as much as has reached them so far. */
  instead?: 'page' | 'error' | 'half';
  /** Files that reach the server later than the page: when each of them has been asked for once. */
  late?: RegExp;
  /** How long browsers may keep what it sends. Where it doesn't tell, they guess by the file's age. */
  keeping?: Record<string, string>;
  /** It lets nobody in without a name and a password. */
  isLocked?: boolean;
  /** It sends browsers on to another folder for scripts. */
  hasMoved?: boolean;
  /** What becomes of its page on the way. */
  change?: (page: string, url: string) => string;
}

const MOVED = '/moved/';

const OLD = { 'Last-Modified': 'Tue, 06 Jan 2026 08:00:00 GMT' };

/** A web server with habits of its own, in front of the built game. Playwright's routes would go past the browser's cache. */
async function openServer(game: string, habits: Habits) {
  const { folder = '/', instead = 'page', late, keeping = OLD, isLocked, hasMoved, change = page => page } = habits;
  const asked = new Set<string>();
  /** Files that nobody has yet, though they were asked for. */
  const missed = new Set<string>();
  const server = createServer(async (request, response) => {
    if (isLocked && !request.headers.authorization)
      return response.writeHead(401, { 'WWW-Authenticate': 'Basic' }).end();
    const url = request.url!.replace(MOVED, '/');
    const [path] = url.split('?');
    if (hasMoved && path.endsWith('.js') && url === request.url)
      return response.writeHead(302, { Location: MOVED + url.slice(1) }).end();
    const isLate = late?.test(path) && !asked.has(path);
    asked.add(path);
    if (isLate) missed.add(path);
    else missed.delete(path);
    const isPage = path === folder || `${path}/` === folder;
    const isHalf = isLate && instead === 'half';
    const isThere = path.startsWith(folder) && (isHalf || !isLate);
    if (instead === 'error' && !isThere && !isPage) return response.writeHead(404).end();
    const answer = await fetch(new URL(isThere ? url.slice(folder.length) : '', game));
    const type = answer.headers.get('Content-Type')!;
    response.writeHead(answer.status, { 'Content-Type': type, ...keeping });
    if (isPage) return response.end(change(await answer.text(), url));
    const file = Buffer.from(await answer.arrayBuffer());
    response.end(isHalf ? file.subarray(0, file.length / 2) : file);
  }).listen();
  onTestFinished(() => void server.close().closeAllConnections());
  return { address: `http://localhost:${(server.address() as AddressInfo).port}${folder}`, missed };
}

/** As browsers do it for whoever wants no site to keep anything. */
const refuseStores = (page: Page) =>
  page.addInitScript(() => {
    for (const store of ['localStorage', 'sessionStorage'])
      Object.defineProperty(globalThis, store, {
        get() {
          throw new DOMException('Access is denied', 'SecurityError');
        },
      });
  });

const seesHousehold = (page: Page) =>
  page.waitForFunction(() => 'tolvarin' in globalThis && tolvarin.nodeAt('house')?.alive);

inBrowser('the built game on any web server', () => {
  test.for(['page', 'error'] as const)(
    'lets everybody in who opens its folder without the slash, where a missing file is answered with the %s',
    async (instead, { page, running: { game } }) => {
      const { address } = await openServer(game.address, { folder: '/games/tolvarin/', instead });
      await page.goto(`${address.slice(0, -1)}?from=friend`);
      await seesHousehold(page);
      await page.waitForURL(`${address}?from=friend`);
    },
  );

  const files = {
    'the first script': /index\.js/,
    'what others import': /household\.js/,
    'its pictures': /file\/1806\/|first\.pictures/,
  };
  const habits = { 'for a day': { 'Cache-Control': 'max-age=86400' }, 'for as long as they like': OLD };
  const cases = Object.entries(files).flatMap(([what, late]) =>
    Object.entries(habits).map(([howLong, keeping]) => [what, howLong, { late, keeping }] as const),
  );
  test.for(cases)(
    'has %s also if the page came in its place, and browsers may keep that %s',
    async ([, , habits], { page, running: { game } }) => {
      const { address, missed } = await openServer(game.address, habits);
      await page.goto(address);
      await seesHousehold(page);
      await playerOf(page).opens('Level2_3');
      await expect.poll(() => missed).toEqual(new Set());
    },
  );

  test('begins also if only half of its first script had come, and browsers may keep that', async ({
    page,
    running: { game },
  }) => {
    // The browser complains of what it can't read.
    page.removeAllListeners('pageerror');
    const keeping = { 'Cache-Control': 'max-age=86400' };
    const { address } = await openServer(game.address, { late: /index\.js/, instead: 'half', keeping });
    await page.goto(address);
    await seesHousehold(page);
  });

  test('begins without any store, too, when its first script was lost once', async ({ page, running: { game } }) => {
    const { address } = await openServer(game.address, { late: /index\.js/, instead: 'error' });
    await refuseStores(page);
    await page.goto(address);
    await seesHousehold(page);
  });

  const detours: [what: string, habits: Habits, user?: string][] = [
    ['its address has a name and a password in it', { isLocked: true }, 'player:secret@'],
    ['its scripts have moved', { hasMoved: true }],
    [
      'something appends a query to its first script',
      { change: page => page.replace('index.js"', 'index.js?from=friend"') },
    ],
  ];
  test.for(detours)('is one game where %s', async ([, habits, user = ''], { page, running: { game } }) => {
    const { address } = await openServer(game.address, habits);
    await page.goto(address.replace('//', `//${user}`));
    await seesHousehold(page);
    // Two of them would get in each other's way, and the window would hear of that.
    await playerOf(page).opens('Level2_3');
    const hasPictures = page.evaluate(async () => (await fetch('icon.png')).ok);
    expect(await hasPictures).toBe(true);
  });

  test('has its first script also where it was lost once, and others stand first', async ({
    page,
    running: { game },
  }) => {
    // The second one is never to be had.
    const others = '<script type="module" src="data:text/javascript,"></script><script src="/kit/index.js"></script>';
    const change = (page: string) => page.replace('<script', `${others}$&`);
    const habits: Habits = { folder: '/games/', late: /games.+index\.js/, instead: 'error', change };
    const { address } = await openServer(game.address, habits);
    const asked = performance.now();
    await page.goto(address);
    await seesHousehold(page);
    // Where the browser remembers that it was lost, the page has begun anew. Left alone, it does so after 20 seconds.
    expect(performance.now() - asked).toBeLessThan(15_000);
  });

  test('lets newcomers in after an update, whatever something on the way has kept of its page', async ({
    page,
    running: { game },
  }) => {
    const kept = new Map<string, string>();
    const change = (page: string, url: string) => kept.set(url, kept.get(url) ?? page).get(url)!;
    const { address } = await openServer(game.address, { instead: 'error', change });
    await fetch(address);
    await game.update();
    await page.goto(address);
    await seesHousehold(page);
  });

  test('begins anew also on a server that refuses what it does not know behind its address', async ({ page }) => {
    await page.route(/fresh/, route => route.fulfill({ status: 403 }));
    await page.goto('/');
    await seesHousehold(page);
    // It has done so an hour ago.
    const isAnew = page.waitForEvent('load');
    await page.evaluate(() => {
      sessionStorage.begunAnew = Date.now() - 3_600_000;
      beginAnew('');
    });
    await isAnew;
    await seesHousehold(page);
  });

  test('gives up a first script that hangs, but not before a slow network could have brought it', async ({
    page,
    time,
  }) => {
    await page.route(/index\.js$/, () => {}, { times: 1 });
    let looks = 0;
    let look: Route | undefined;
    await page.route('/', route => {
      if (route.request().isNavigationRequest()) return route.continue();
      looks++;
      look = route;
    });
    await page.goto('/', { waitUntil: 'commit' });
    const beginsAnew = page.waitForEvent('framenavigated').then(() => true);
    const hasBegun = () => Promise.race([beginsAnew, sleep(500, false)]);
    do {
      while (!look) await time.passes(1000);
      // So long the page takes.
      await time.passes(2000);
      await look.continue();
      look = undefined;
    } while (!(await hasBegun()));
    expect(looks).toBeGreaterThan(1);
    await time.until(seesHousehold(page));
  });

  test('has its newest version at the next visit where it can not begin anew', async ({ page, running: { game } }) => {
    const { address } = await openServer(game.address, { keeping: { 'Cache-Control': 'max-age=86400' } });
    await refuseStores(page);
    const visit = async () => {
      await page.goto('about:blank');
      await page.goto(address);
      await seesHousehold(page);
      return page.evaluate(() => document.querySelector<HTMLScriptElement>('[type=module]')!.src);
    };
    const old = await visit();
    await game.update();
    expect(await visit()).toBe(old);
    const { rests, tap } = playerOf(page);
    await rests('house');
    // What it lacks then makes it ask for its page anew.
    await Promise.all([page.waitForResponse(address), tap('house')]);
    await expect.poll(visit).not.toBe(old);
  });
});
