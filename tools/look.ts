/**
 * Shows levels without a browser, so it takes seconds for many: each at its start, after its wrong move and solved, as its
 * row in the tests tells. A family stands for all its levels; `--start` leaves the moves out.
 * npm run look -- LevelPell8_54 LevelPell8_57 [-o out.png] [--start]
 *
 * With moves of one's own, in the words of the tests, it begins anew for each --do:
 * npm run look -- LevelPell8_54 --do "drag('match', 'box')" --do "tap('box'), wait(1)"
 */
import { readdirSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, dirname, join, resolve } from 'node:path';
import { parseArgs } from 'node:util';
import sharp from 'sharp';
import { createServer, createServerModuleRunner } from 'vite';

const WIDTH = 320;
const HEIGHT = 568;
const ACROSS = 6;
const GAP = 8;
const TITLE = 24;

const { positionals, values } = parseArgs({
  allowPositionals: true,
  options: {
    out: { type: 'string', short: 'o' },
    start: { type: 'boolean' },
    do: { type: 'string', multiple: true },
  },
});

// The game talks a lot, and what it complains of its tests tell.
const { log, error } = console;
for (const talk of ['debug', 'log', 'info', 'warn', 'error'] as const) console[talk] = () => {};
/** Whoever draws wants to know what is wrong with a picture, not where it came to light. */
process.on('uncaughtException', ({ message }) => {
  error(message);
  process.exit(1);
});

const levels = readdirSync('src/levels', { recursive: true, encoding: 'utf8' })
  .filter(file => file.endsWith('.scene.ts'))
  .map(file => ({ name: basename(file, '.scene.ts'), family: dirname(file) }))
  .filter(({ name, family }) => positionals.some(wanted => wanted === name || wanted === family))
  .sort((a, b) => new Intl.Collator('en', { numeric: true }).compare(a.name, b.name));
if (!levels.length) throw new Error(`No level is called ${positionals.join(' or ')}`);
const out = values.out ?? join(tmpdir(), `look-${levels[0].name}.png`);

// The painter prepares pictures on canvases of its page.
const { createCanvas } = await import('@napi-rs/canvas');
Object.assign(globalThis, {
  devicePixelRatio: 1,
  document: { createElement: () => createCanvas(1, 1) },
  getComputedStyle: () => ({ paddingLeft: '0' }),
});

const server = await createServer({
  server: { middlewareMode: true, hmr: false, watch: null, ws: false },
  resolve: { alias: { vitest: resolve(import.meta.dirname, 'look/table.ts') } },
  logLevel: 'warn',
});
const runner = createServerModuleRunner(server.environments.ssr, { hmr: false });
const { after, story } = await runner.import<typeof import('./look/studio.ts')>('/tools/look/studio.ts');
if (!values.start)
  for (const family of new Set(levels.map(level => level.family)))
    await runner.import(`/src/levels/${family}/${family}.test.ts`);

interface Shot {
  title: string;
  picture: Buffer;
}

async function* shots(name: string): AsyncGenerator<Shot> {
  if (values.do) for (const moves of values.do) yield { title: `${name} ${moves}`, picture: await after(name, moves) };
  else for (const [index, picture] of (await story(name)).entries()) yield { title: index ? '' : name, picture };
}

const columns: Shot[] = [];
for (const { name } of levels)
  try {
    for await (const shot of shots(name)) columns.push(shot);
  } catch (fault) {
    error((fault as Error).message);
    process.exitCode = 1;
  }
await server.close();
if (!columns.length) process.exit();

const titleOf = (text: string) =>
  Buffer.from(
    `<svg width="${WIDTH}" height="${TITLE}"><rect width="100%" height="100%" fill="#fff"/><text x="6" y="17" font-size="15">${text.replace(/[<&]/g, '')}</text></svg>`,
  );
const rows = Math.ceil(columns.length / ACROSS);
await sharp({
  create: {
    width: Math.min(ACROSS, columns.length) * (WIDTH + GAP),
    height: rows * (HEIGHT + TITLE + GAP),
    channels: 3,
    background: '#888',
  },
})
  .composite(
    await Promise.all(
      columns.flatMap(({ title, picture }, index) => {
        const left = (index % ACROSS) * (WIDTH + GAP);
        const top = Math.floor(index / ACROSS) * (HEIGHT + TITLE + GAP);
        return [
          { input: titleOf(title), left, top },
          sharp(picture)
            .resize(WIDTH, HEIGHT)
            .toBuffer()
            .then(input => ({ input, left, top: top + TITLE })),
        ];
      }),
    ),
  )
  .png()
  .toFile(out);
log(out);
