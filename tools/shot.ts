/**
 * Opens a scene in a browser and takes a picture of it, if wanted after a few moves of a player. With several --do it
 * begins anew for each of them, and the pictures lie side by side; an empty one shows its start:
 * npm run shot -- SCENE [-o out.png] [--size 390x844] [--do ""] [--do "tap head; drag hair 0 300; drag hat head; wait 1"]
 */
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import sharp from 'sharp';
import { createServer } from 'vite';
import { openBrowser, playerOf } from './browser.ts';

const { positionals, values } = parseArgs({
  allowPositionals: true,
  options: {
    out: { type: 'string', short: 'o' },
    size: { type: 'string', default: '390x844' },
    do: { type: 'string', multiple: true, default: [''] },
  },
});

const [scene = ''] = positionals;
const out = values.out ?? join(tmpdir(), `${scene || 'first'}.png`);

const server = await createServer({ server: { port: 0, hmr: false, watch: null }, logLevel: 'warn' });
await server.listen();
const address = `${server.resolvedUrls!.local[0]}?scene=${scene}`;
const [width, height] = values.size.split('x').map(Number);
const browser = await openBrowser();
const context = await browser.newContext({ viewport: { width, height }, deviceScaleFactor: 2 });
context.setDefaultTimeout(120_000);

async function photograph(play: string) {
  const page = await context.newPage();
  page.on('console', line => /warn|error/.test(line.type()) && console.log(line.text()));
  page.on('pageerror', fault => console.log(fault.stack));
  await page.goto(address);
  const { tap, drag, seesAll } = playerOf(page);
  await seesAll();
  await page.waitForTimeout(500);
  const moves: Record<string, (...words: string[]) => Promise<unknown>> = {
    tap: name => tap(name),
    drag: (name, x, y) => drag(name, y ? [Number(x), Number(y)] : x),
    wait: seconds => page.waitForTimeout(Number(seconds) * 1000),
  };
  for (const move of play.split(';').filter(move => move.trim())) {
    const [name, ...words] = move.trim().split(/\s+/);
    if (!moves[name]) throw new Error(`"${name}" is none of: ${Object.keys(moves).join(', ')}`);
    await moves[name](...words);
  }
  await page.waitForTimeout(300);
  const picture = await page.screenshot();
  await page.close();
  return picture;
}

const pictures: Buffer[] = [];
for (const play of values.do) pictures.push(await photograph(play));
await browser.close();
await server.close();
const row = { join: { across: pictures.length, shim: 16, background: '#888' } };
await (pictures.length > 1 ? sharp(pictures, row) : sharp(pictures[0])).toFile(out);
console.log(out);
