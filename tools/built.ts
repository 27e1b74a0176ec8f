import { once } from 'node:events';
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { Worker } from 'node:worker_threads';
import { build } from 'vite';

/** A thread of its own: whoever plays or measures the game keeps the others busy, and a player's server has nobody to wait for. */
const server = `
  const { parentPort, workerData: outDir } = require('node:worker_threads');
  import('vite')
    .then(({ preview }) => preview({ logLevel: 'warn', build: { outDir }, preview: { port: 0 } }))
    .then(({ resolvedUrls }) => parentPort.postMessage(resolvedUrls.local[0]));
`;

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
  const serving = new Worker(server, { eval: true, workerData: outDir });
  const [address] = (await once(serving, 'message')) as [string];
  return {
    address,
    async close() {
      await serving.terminate();
      await rm(outDir, { recursive: true });
    },
  };
}
