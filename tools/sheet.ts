/**
 * Lays the scenes of some levels out on one picture, as a player first sees them:
 * npm run sheet -- LevelPell8 LevelSorrel17_30 [-o out.png]
 */
import { readdirSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, join } from 'node:path';
import { parseArgs } from 'node:util';
import sharp from 'sharp';
import { createServer } from 'vite';
import { openBrowser, playerOf } from './browser.ts';

const WIDTH = 320;
const HEIGHT = 568;
const COLUMNS = 8;
const AT_ONCE = 6;

const { positionals, values } = parseArgs({
  allowPositionals: true,
  options: { out: { type: 'string', short: 'o', default: join(tmpdir(), 'sheet.png') } },
});

/**
 * A name takes the level itself and its variants after an underscore: LevelPell8 takes
 * LevelPell8_2, but not LevelPell80. Without names every level is wanted.
 */
const isWanted = (level: string) =>
  !positionals.length || positionals.some(name => level === name || level.startsWith(`${name}_`));
const levels = readdirSync('src/levels', { recursive: true, encoding: 'utf8' })
  .filter(file => file.endsWith('.scene.ts'))
  .map(file => basename(file, '.scene.ts'))
  .filter(isWanted)
  .sort(new Intl.Collator('en', { numeric: true }).compare);
if (!levels.length) throw new Error(`No level is called ${positionals.join(' or ')}`);

/**
 * Port 0 lets the system choose a free one, so the address is known only after listening. Without
 * watching, an edited file cannot reload a page while it is photographed.
 */
const server = await createServer({ server: { port: 0, hmr: false, watch: null }, logLevel: 'warn' });
await server.listen();
const browser = await openBrowser();
const context = await browser.newContext({ viewport: { width: WIDTH, height: HEIGHT } });
const pictures: Buffer[] = [];

async function photograph(queue: IterableIterator<[number, string]>) {
  const page = await context.newPage();
  page.on('pageerror', fault => console.log(fault.stack));
  for (const [index, level] of queue) {
    await page.goto(`${server.resolvedUrls!.local[0]}?scene=${level}`);
    await playerOf(page).seesAll();
    await page.waitForTimeout(500);
    // Pages finish in no fixed order; the index keeps each picture with its level.
    pictures[index] = await page.screenshot();
  }
}

/**
 * All pages draw from this one iterator, so no level is taken twice and a page that is done goes
 * on with the next one left. An array in its place would make each page photograph everything.
 */
const queue = levels.entries();
await Promise.all(Array.from({ length: AT_ONCE }, () => photograph(queue)));
await browser.close();
await server.close();

const title = (text: string) =>
  Buffer.from(
    `<svg width="${WIDTH}" height="24"><rect width="100%" height="100%" fill="#fff"/><text x="6" y="17" font-size="15">${text}</text></svg>`,
  );
/**
 * Fewer than eight levels make a narrower sheet: three are 3 × 328 = 984 pixels wide.
 */
const columns = Math.min(COLUMNS, levels.length);
await sharp({
  create: {
    width: columns * (WIDTH + 8),
    height: Math.ceil(levels.length / columns) * (HEIGHT + 32),
    channels: 3,
    background: '#888',
  },
})
  .composite(
    levels.flatMap((level, index) => {
      // With eight columns, index 9 lies in the second column of the second row: left 328, top
      // 600. Those 600 are 24 for the title, 568 for the picture and 8 for the gap.
      const left = (index % columns) * (WIDTH + 8);
      const top = Math.floor(index / columns) * (HEIGHT + 32);
      return [
        { input: title(level), left, top },
        { input: pictures[index], left, top: top + 24 },
      ];
    }),
  )
  .png()
  .toFile(values.out);
console.log(values.out);
