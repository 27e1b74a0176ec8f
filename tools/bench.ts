/** Prints the figures by which the game is judged, beside their goals: npm run bench */
import { spawnSync } from 'node:child_process';
import type { Browser, Page } from 'playwright-core';
import type { openView } from '../src/engine/view/view.ts';
import { openBrowser, playerOf } from './browser.ts';
import { serveBuiltGame } from './built.ts';

declare const tolvarin: ReturnType<typeof openView>;

const VISITS = 5;
const LEVEL = 'button3';

const tell = (what: string, figure: string, goal: string) =>
  console.log(`${what.padEnd(44)}${figure.padEnd(22)}${goal}`);
const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1];
const ms = (values: number[]) => `${median(values).toFixed(0)} ms`;

/** Notes when the hub, and after a tap the level, is painted for the first time with all its pictures. */
const watch = (page: Page) =>
  page.addInitScript(() => {
    const times: Record<string, number> = {};
    Object.assign(globalThis, { times });
    document.addEventListener('pointerup', () => (times.tap = performance.now()), true);
    document.addEventListener(
      'painted',
      () => {
        const name = times.tap ? 'level' : 'hub';
        const nodes = [...tolvarin.scene.branch()];
        const things = nodes.flatMap(node => node.components) as { isAllUsefulResHasData?(): boolean }[];
        const isThere = nodes.length > 1 && nodes.some(node => node.name === 'button3') === (name === 'hub');
        if (isThere && things.every(thing => thing.isAllUsefulResHasData?.() ?? true))
          times[name] ??= performance.now();
      },
      true,
    );
  });
const timeOf = async (page: Page, name: string) => {
  await page.waitForFunction(name => (globalThis as any).times[name], name);
  return page.evaluate(name => (globalThis as any).times[name] as number, name);
};

async function visit(browser: Browser, address: string) {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, deviceScaleFactor: 2 });
  const session = await page.context().newCDPSession(page);
  let bytes = 0;
  session.on('Network.loadingFinished', ({ encodedDataLength }) => (bytes += encodedDataLength));
  await session.send('Network.enable');
  await session.send('Performance.enable');
  await watch(page);
  await page.goto(address, { waitUntil: 'networkidle' });
  const hub = { time: await timeOf(page, 'hub'), bytes };

  // Once to fetch the level and its pictures, once to measure.
  const tapLevel = async () => {
    await playerOf(page).tap(LEVEL);
    return (await timeOf(page, 'level')) - (await timeOf(page, 'tap'));
  };
  await tapLevel();
  await page.waitForLoadState('networkidle');
  await page.reload({ waitUntil: 'networkidle' });
  const level = await tapLevel();
  return { page, session, hub, level };
}

const game = await serveBuiltGame();
const browser = await openBrowser();
const visits = [];
for (let count = 0; count < VISITS; count++) {
  const seen = await visit(browser, game.address);
  visits.push(seen);
  if (count < VISITS - 1) await seen.page.close();
}
tell(
  'to the hub, cold, over the wire',
  `${(median(visits.map(({ hub }) => hub.bytes)) / 1000).toFixed(0)} kB`,
  'under 150 kB',
);
tell('to the hub, cold, playable', ms(visits.map(({ hub }) => hub.time)), 'within 300 ms');
tell('from a tap on a level to its first touch', ms(visits.map(({ level }) => level)), 'under 150 ms');

const { session, page } = visits.at(-1)!;
const work = async () => {
  const { metrics } = await session.send('Performance.getMetrics');
  return metrics.find(({ name }) => name === 'TaskDuration')!.value * 1000;
};
await page.waitForTimeout(3000);
const before = await work();
await page.waitForTimeout(10_000);
tell('a puzzle at rest, processor time a second', `${(((await work()) - before) / 10).toFixed(1)} ms`, 'under 5 ms');
await browser.close();
await game.close();

/** Runs tests and tells how many have passed, and in which time. */
function run(what: string, goal: string, ...filter: string[]) {
  const begin = Date.now();
  const { stdout } = spawnSync('npx', ['vitest', 'run', '--reporter=json', ...filter], { encoding: 'utf8' });
  const { numPassedTests: passed, numFailedTests: failed } = JSON.parse(stdout.slice(stdout.indexOf('{')));
  tell(what, `${passed} of ${passed + failed} in ${((Date.now() - begin) / 1000).toFixed(0)} s`, goal);
}
run('levels played to their win, no browser', 'all, under a minute', 'src/levels', '-t', '^((?!senseless).)*$');
run('levels that bear a thousand touches', 'all', 'src/levels/anyTouch');
run('spoiled starts that play all the same', 'all', 'test/', '-t', 'all the same');
