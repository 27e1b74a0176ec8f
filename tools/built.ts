import { mkdtemp, readFile, rename, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { build, preview } from 'vite';

/** Builds the game beside the one in `dist`, and serves it with everything that it fetches. */
export async function serveBuiltGame() {
  const outDir = await mkdtemp(join(tmpdir(), 'tolvarin-'));
  // Tests have an environment of their own, players never. Whatever else stands there is for the press, too.
  const { env } = process;
  const { NODE_ENV } = env;
  env.NODE_ENV = 'production';
  await build({ logLevel: 'warn', build: { outDir, emptyOutDir: true } });
  delete env.NODE_ENV;
  Object.assign(env, NODE_ENV && { NODE_ENV });
  const server = await preview({ logLevel: 'warn', build: { outDir }, preview: { port: 0 } });
  return {
    address: server.resolvedUrls!.local[0],
    /** A new version takes the place of the old one, whose files are gone. */
    async update() {
      const index = join(outDir, 'index.html');
      const page = await readFile(index, 'utf8');
      const [, old] = /src="\.\/(\w+)\//.exec(page)!;
      await rename(join(outDir, old), join(outDir, `${old}x`));
      await writeFile(index, page.replaceAll(`${old}/`, `${old}x/`));
    },
    async close() {
      await server.close();
      await rm(outDir, { recursive: true });
    },
  };
}
