/** Prints the figures by which the game is judged, beside their goals: npm run bench */
import { spawnSync } from 'node:child_process';
import type { Browser, CDPSession, Page, Request } from 'playwright-core';
import type { JsonTestResults } from 'vitest/node';
import { levelCountOf } from '../src/core/chapters.ts';
import type { openView } from '../src/engine/view/view.ts';
import { settled } from '../src/level/testing/settled.ts';
import { openBrowser, playerOf } from './browser.ts';
import { serveBuiltGame } from './built.ts';

declare const tolvarin: ReturnType<typeof openView>;
declare const tellBench: (news: string) => void;
declare global {
  var pictures: number;
}

const VISITS = 5;
/** Seconds until an answer begins, bytes a second, and how many times slower than this machine. */
const PHONE = { latency: 0.07, bandwidth: 9e6 / 8, slowness: 4 };
const VIEWPORT = { width: 390, height: 844 };
const LEVEL = 'button3';

const tell = (what: string, figure: string, goal: string) =>
  console.log(`${what.padEnd(44)}${figure.padEnd(26)}${goal}`);
const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1];

/** How long the player waits, and for how much of that the page works: on a busy machine it also waits for others. */
interface Wait {
  time: number;
  work: number;
}
const ofWaits = (waits: Wait[]) =>
  `${median(waits.map(({ time }) => time)).toFixed(0)} ms (${median(waits.map(({ work }) => work)).toFixed(0)} of work)`;

/** Tells when the hub is painted for the first time with all its pictures, then who lives there, and after a tap the level. */
const watch = (page: Page) =>
  page.addInitScript(() => {
    const times: Record<string, number> = {};
    document.addEventListener('pointerup', () => (times.tap = performance.now()), true);
    document.addEventListener(
      'painted',
      () => {
        // All has been seen that there was to wait for.
        if (times.hub && times.home && !times.tap) return;
        const nodes = [...tolvarin.scene.branch()];
        const things = nodes.flatMap(node => node.components) as { isAllUsefulResHasData?(): boolean }[];
        const isWhole = nodes.length > 1 && things.every(thing => thing.isAllUsefulResHasData?.() ?? true);
        // A level is there before the panels around it, of which most can't be seen yet.
        const own = things.find(thing => thing.isAllUsefulResHasData);
        const isHub = nodes.some(node => node.name === 'button3');
        const figures = nodes.filter(({ name, alive }) => alive && /^(stone|house|foot)$/.test(name));
        const isHome = figures.every(({ components }) => components.some(part => 'picture' in part && part.picture));
        const seen = {
          hub: isHub && isWhole,
          home: isHub && figures.length > 1 && isHome,
          level: !isHub && own?.isAllUsefulResHasData?.(),
        };
        for (const [name, isSeen] of Object.entries(seen)) {
          if (times[name] || !isSeen) continue;
          times[name] = performance.now();
          tellBench(`${name} ${times[name] - (name === 'level' ? times.tap : 0)}`);
        }
      },
      true,
    );
  });

/** Somebody who has won everything: all companions are at home. */
const everybody = [...Array(56).keys()].map(index => index + 1);
const [ordinary, special] = [everybody.filter(id => id <= 12), everybody.filter(id => id > 12)];
const lives = (ids: number[]) => JSON.stringify({ count: ids.length, currentID: ids[0], IDArray: ids });
const champion = {
  lastLevel2: `${levelCountOf(1)}`,
  currentHeroIDKey: '24',
  currentHouseIDKey: '23',
  wifeInfoKey: lives(ordinary),
  easterEggWifeInfoKey: lives(special),
};

/** What came over the wire, also to the page's worker. */
async function bytesOf(requests: Request[]) {
  let bytes = 0;
  for (const request of requests) {
    const { responseHeadersSize, responseBodySize } = await request.sizes();
    bytes += responseHeadersSize + responseBodySize;
  }
  return bytes;
}

/** Tells how many milliseconds of the processor's time the page has taken so far. */
async function clockOf(session: CDPSession) {
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  return async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'TaskDuration')!.value * 1000;
  };
}

/** The first way to the hub, here or on a phone; a new player has nothing stored. */
async function openHub(browser: Browser, address: string, phone?: typeof PHONE, stored = {}) {
  const page = await browser.newPage({ viewport: VIEWPORT, deviceScaleFactor: 2 });
  await page.addInitScript(stored => void Object.assign(localStorage, stored), stored);
  const session = await page.context().newCDPSession(page);
  const finished: Request[] = [];
  page.on('requestfinished', request => finished.push(request));
  await session.send('Network.enable');
  await session.send('Runtime.enable');
  await session.send('Runtime.addBinding', { name: 'tellBench' });
  if (phone) {
    const throughput = { downloadThroughput: phone.bandwidth, uploadThroughput: phone.bandwidth };
    const latency = phone.latency * 1000;
    await session.send('Network.emulateNetworkConditions', { offline: false, latency, ...throughput });
    await session.send('Emulation.setCPUThrottlingRate', { rate: phone.slowness });
  }
  const worked = await clockOf(session);

  /** To ask the page instead would lay a long script into it, which holds up the hub. */
  const timeOf = (name: string) =>
    new Promise<number>(resolve =>
      session.on('Runtime.bindingCalled', ({ payload }) => {
        const [what, time] = payload.split(' ');
        if (what === name) resolve(Number(time));
      }),
    );

  await watch(page);
  const [painted, peopled] = [timeOf('hub'), timeOf('home')];
  await page.goto(address, { waitUntil: 'commit' });
  const time = await painted;
  const fetched = [...finished];
  const hub = { time, work: await worked(), bytes: await bytesOf(fetched) };
  const home = async () => ({ time: await peopled, work: await worked() });
  return { page, worked, timeOf, hub, home };
}

async function visit(browser: Browser, address: string) {
  const { page, worked, timeOf, hub } = await openHub(browser, address);
  await page.waitForLoadState('networkidle');

  /** After so many seconds on the hub. */
  const tapLevel = async (seconds = 0) => {
    await page.reload({ waitUntil: 'networkidle' });
    await page.waitForTimeout(seconds * 1000);
    const before = await worked();
    const painted = timeOf('level');
    await playerOf(page).tap(LEVEL);
    return { time: await painted, work: (await worked()) - before };
  };
  // Once to fetch the level and its pictures, then to measure.
  await tapLevel();
  const hurried = await tapLevel();
  // The hub fetches ahead what the player left off at.
  const level = await tapLevel(3);
  return { page, worked, hub, hurried, level };
}

const browser = await openBrowser();
const game = await serveBuiltGame();

/** Nobody has a full household at the first visit. What the browser has fetched by then counts as forgotten. */
async function returning(stored: Record<string, string>) {
  const { page } = await openHub(browser, game.address, undefined, stored);
  await page.waitForFunction('tolvarin.isReady');
  const kept = await page.evaluate(() => ({ ...localStorage }));
  await page.close();
  return kept;
}

for (const [who, stored] of Object.entries({ 'a new player': {}, 'a full household': await returning(champion) })) {
  const onPhone = [];
  const peopled = [];
  const levels = [];
  for (let count = 0; count < VISITS; count++) {
    const { page, worked, timeOf, hub, home } = await openHub(browser, game.address, PHONE, stored);
    onPhone.push(hub);
    peopled.push(await home());
    // One look around, and on.
    await page.waitForTimeout(1000);
    const before = await worked();
    const level = timeOf('level');
    await playerOf(page).tap(LEVEL);
    levels.push({ time: await level, work: (await worked()) - before });
    await page.close();
  }
  const kilobytes = median(onPhone.map(({ bytes }) => bytes)) / 1000;
  tell(`to the hub with all levels, ${who}`, `${kilobytes.toFixed(0)} kB`, 'under 120 kB');
  tell('the same on a phone', ofWaits(onPhone), 'within 700 ms');
  tell('and stone or hero, house and companions', ofWaits(peopled), 'at most twice that');
  tell('a second later, from a tap to the level', ofWaits(levels), 'within 200 ms');
}

const visits = [];
for (let count = 0; count < VISITS; count++) {
  const seen = await visit(browser, game.address);
  visits.push(seen);
  if (count < VISITS - 1) await seen.page.close();
}
tell('to the hub, cold, playable', ofWaits(visits.map(({ hub }) => hub)), 'within 200 ms');
tell('from a tap on a level to its first touch', ofWaits(visits.map(({ level }) => level)), 'under 150 ms');
tell('the same right after the start', ofWaits(visits.map(({ hurried }) => hurried)), '');

/** Milliseconds of work a second, for so many seconds, once all that came has settled. */
async function atRest({ page, worked }: Pick<Awaited<ReturnType<typeof openHub>>, 'page' | 'worked'>, seconds: number) {
  await page.waitForTimeout(5000);
  const before = await worked();
  await page.waitForTimeout(seconds * 1000);
  return `${(((await worked()) - before) / seconds).toFixed(1)} ms`;
}
tell('a puzzle at rest, processor time a second', await atRest(visits.slice(-1)[0], 10), 'under 5 ms');
for (const [who, stored] of Object.entries({ 'a new player': {}, 'a full household': champion })) {
  const home = await openHub(browser, game.address, undefined, stored);
  // In that time everybody there moves, also the dragons.
  tell(`the hub as it lives, ${who}`, await atRest(home, 100), 'under 60 ms');
  await home.page.close();
}

/** 1080 × 1920 pixels. */
const SLOW_PHONE = { viewport: { width: 360, height: 640 }, deviceScaleFactor: 3 };

/** Pictures a second while a finger takes something about, on a phone without a graphics chip, and the work for each. */
async function dragging(level: string, thing: string) {
  const browser = await openBrowser('--disable-gpu');
  const page = await browser.newPage(SLOW_PHONE);
  await page.addInitScript(stored => void Object.assign(localStorage, stored), settled);
  await page.goto(game.address);
  const { opens, press, placeOf } = playerOf(page);
  await opens(level);
  // What the next level needs comes meanwhile.
  await page.waitForTimeout(5000);
  await press(thing);
  const { x, y } = await placeOf(thing);
  await page.evaluate(() => {
    globalThis.pictures = 0;
    document.addEventListener('painted', () => pictures++, true);
  });
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: PHONE.slowness });
  const worked = await clockOf(session);
  const before = { time: performance.now(), work: await worked() };
  // The page moves the finger itself: a move that comes from outside takes longer than a picture.
  await page.evaluate(
    async ({ x, y, end }) => {
      for (let step = 0; performance.now() < end; step++) {
        await new Promise(requestAnimationFrame);
        const place = { clientX: x + 60 * Math.sin(step / 5), clientY: y + 60 * Math.cos(step / 7) };
        document.querySelector('canvas')!.dispatchEvent(new PointerEvent('pointermove', { pointerId: 1, ...place }));
      }
    },
    { x, y, end: (await page.evaluate(() => performance.now())) + 4000 },
  );
  const [time, work] = [performance.now() - before.time, (await worked()) - before.work];
  const count = await page.evaluate(() => pictures);
  await browser.close();
  return `${((count / time) * 1000).toFixed(0)} (${(work / count).toFixed(0)} ms of work each)`;
}
tell('pictures a second while a thing is dragged', await dragging('LevelSorrel17_42', 'key'), 'at least 40');
tell('the same with a lens', await dragging('LevelSorrel7_58', 'point'), 'at least 30');
await browser.close();
await game.close();

/** Runs tests and tells how many have passed, in which time, and what went wrong in the others. */
function run(what: string, goal: string, ...filter: string[]) {
  const begin = Date.now();
  const { stdout } = spawnSync('npx', ['vitest', 'run', '--reporter=json', ...filter], {
    encoding: 'utf8',
    maxBuffer: Infinity,
  });
  const { testResults: files } = JSON.parse(stdout.slice(stdout.indexOf('{'))) as JsonTestResults;
  const tests = files.flatMap(file => file.assertionResults);
  const passed = tests.filter(test => test.status === 'passed');
  const failed = tests.filter(test => test.status === 'failed');
  const seconds = (Date.now() - begin) / 1000;
  tell(what, `${passed.length} of ${passed.length + failed.length} in ${seconds.toFixed(0)} s`, goal);
  for (const { title, failureMessages } of failed) console.log(`  ${title}: ${failureMessages?.[0].split('\n')[0]}`);
  for (const { name, message } of files) if (message) console.log(`  ${name}: ${message.split('\n')[0]}`);
}
run('levels played to their win, no browser', 'all, under a minute', 'src/levels', '-t', '^Level\\w+$');
run('levels that bear a thousand touches', 'all', 'src/levels/anyTouch');
run('spoiled starts that play all the same', 'all', 'test/', '-t', 'all the same');
