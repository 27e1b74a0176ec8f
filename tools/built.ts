import { execFile } from 'node:child_process';
import { once } from 'node:events';
import { type ReadStream, renameSync } from 'node:fs';
import { mkdtemp, readFile, rm, writeFile } from 'node:fs/promises';
import type { ServerResponse } from 'node:http';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { promisify } from 'node:util';
import { type PreviewServer, preview } from 'vite';

/** Beside the game in `dist`. */
export async function buildInto(folder: string) {
  // Tests have an environment of their own, players never. Whatever else stands there is for the press, too.
  const env = { ...process.env, NODE_ENV: 'production' };
  const vite = resolve(import.meta.dirname, '../node_modules/vite/bin/vite.js');
  const how = ['--logLevel', 'warn', '--outDir', folder, '--emptyOutDir'];
  await promisify(execFile)(process.execPath, [vite, 'build', ...how], { env });
}

/** Gives a wait until no file is just being opened: nobody would hear the error of one that goes meanwhile. */
function watchFiles({ httpServer }: PreviewServer) {
  const opening = new Set<ReadStream>();
  httpServer.prependListener('request', (_: unknown, answer: ServerResponse) =>
    answer.once('pipe', (file: ReadStream) => {
      opening.add(file);
      file.once('open', () => opening.delete(file));
    }),
  );
  return async () => {
    for (const file of opening) await once(file, 'open');
  };
}

/** Serves the game with everything that it fetches, from a folder of its own, where `bring` puts it. */
export async function serveBuiltGame(bring = buildInto) {
  const outDir = await mkdtemp(join(tmpdir(), 'tolvarin-'));
  await bring(outDir);
  const server = await preview({ logLevel: 'warn', build: { outDir }, preview: { port: 0 } });
  const filesOpen = watchFiles(server);
  const address = server.resolvedUrls!.local[0];
  // Before its first answer it looks through all pictures.
  await fetch(address);
  return {
    address,
    /** A new version takes the place of the old one, whose files are gone. */
    async update() {
      const index = join(outDir, 'index.html');
      const page = await readFile(index, 'utf8');
      const [, old] = /src="\.\/(\w+)\//.exec(page)!;
      await filesOpen();
      // At once, before anybody asks for another one.
      renameSync(join(outDir, old), join(outDir, `${old}x`));
      await writeFile(index, page.replaceAll(`${old}/`, `${old}x/`));
    },
    async close() {
      await server.close();
      await filesOpen();
      await rm(outDir, { recursive: true });
    },
  };
}
