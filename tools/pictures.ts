import { mkdir, writeFile } from 'node:fs/promises';
import { availableParallelism } from 'node:os';
import { dirname, resolve } from 'node:path';
import type { Plugin } from 'vite';
import { castSheets } from './press/drawing.ts';
import { press } from './press/press.ts';
import { type Entry, Sheets } from './press/sheets.ts';

/** Lets the game import a sheet as its table of pictures, and serves or writes each picture at its address. */
export function pictures(): Plugin {
  const sheets = new Sheets(resolve(import.meta.dirname, '../src'));
  const pressed = ({ draw, format }: Entry) => press(draw().svg, format);

  return {
    name: 'pictures',
    enforce: 'pre',

    load(id) {
      if (!id.endsWith('.svg')) return;
      for (const sheet of castSheets()) this.addWatchFile(sheet);
      return { code: `export default ${JSON.stringify(sheets.table(id))}`, moduleType: 'js' };
    },

    configureServer({ middlewares, watcher }) {
      let entries: Map<string, Entry> | undefined;
      watcher.on('all', (_, file) => {
        if (file.endsWith('.svg')) entries = undefined;
      });
      middlewares.use(async (request, response, next) => {
        try {
          entries ??= sheets.all();
          const entry = entries.get(decodeURI(request.url!.slice(1)));
          if (!entry) return next();
          response.setHeader('Content-Type', entry.format === 'jpg' ? 'image/jpeg' : 'image/png');
          response.end(await pressed(entry));
        } catch (fault) {
          next(fault);
        }
      });
    },

    async writeBundle({ dir }) {
      const waiting = [...sheets.all()];
      const work = async () => {
        for (let next = waiting.pop(); next; next = waiting.pop()) {
          const [path, entry] = next;
          const file = resolve(dir!, path);
          await mkdir(dirname(file), { recursive: true });
          await writeFile(file, await pressed(entry));
        }
      };
      await Promise.all(Array.from({ length: availableParallelism() }, work));
    },
  };
}
