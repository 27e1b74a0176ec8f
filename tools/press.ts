/** Writes every picture of the game to its address below a folder: npm run press -- FOLDER */
import { fork } from 'node:child_process';
import { mkdir, writeFile } from 'node:fs/promises';
import { availableParallelism } from 'node:os';
import { dirname, resolve } from 'node:path';

const folder = process.argv[2] ?? 'dist';

async function pressAll() {
  const { sheets } = await import('./press/sheets.ts');
  const waiting = [...sheets.all()];
  const work = async () => {
    for (let next = waiting.pop(); next; next = waiting.pop()) {
      const [path, picture] = next;
      const file = resolve(folder, path);
      await mkdir(dirname(file), { recursive: true });
      await writeFile(file, await picture.press());
    }
  };
  await Promise.all(Array.from({ length: availableParallelism() }, work));
}

// How many hands there are for pictures is settled before a process begins: this one begins another that has enough.
const HANDS = 'UV_THREADPOOL_SIZE';
if (process.env[HANDS]) await pressAll();
else
  fork(process.argv[1], [folder], { env: { ...process.env, [HANDS]: '16' } }).on('exit', code => {
    process.exitCode = code ?? 1;
  });
