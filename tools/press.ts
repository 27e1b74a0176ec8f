/** Writes every picture of the game to its address below a folder: npm run press -- FOLDER */
import { mkdir, writeFile } from 'node:fs/promises';
import { availableParallelism } from 'node:os';
import { dirname, resolve } from 'node:path';
import { sheets } from './press/sheets.ts';

const folder = process.argv[2] ?? 'dist';
const waiting = [...sheets.all()];

async function work() {
  for (let next = waiting.pop(); next; next = waiting.pop()) {
    const [path, picture] = next;
    const file = resolve(folder, path);
    await mkdir(dirname(file), { recursive: true });
    await writeFile(file, await picture.press());
  }
}
await Promise.all(Array.from({ length: availableParallelism() }, work));
