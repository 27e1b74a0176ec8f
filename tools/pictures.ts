import type { Connect, Plugin } from 'vite';
import { castSheets } from './press/drawing.ts';
import { type Entry, sheets } from './press/sheets.ts';

/** Lets the game import a sheet as its table of pictures, and serves each picture at its address. */
export function pictures(): Plugin {
  let entries: Map<string, Entry> | undefined;
  const serve: Connect.NextHandleFunction = async (request, response, next) => {
    try {
      entries ??= sheets.all();
      const entry = entries.get(decodeURI(request.url!.slice(1).replace(/\?.*/, '')));
      if (!entry) return next();
      response.setHeader('Content-Type', entry.format === 'jpg' ? 'image/jpeg' : 'image/png');
      response.end(await entry.press());
    } catch (fault) {
      next(fault);
    }
  };

  return {
    name: 'pictures',
    enforce: 'pre',

    async load(id) {
      if (!id.endsWith('.svg')) return;
      for (const sheet of castSheets()) this.addWatchFile(sheet);
      // Only puzzles ask whether things touch: the others don't carry the silhouettes along.
      const table = await sheets.table(id, id.includes('/src/levels/'));
      return { code: `export default ${JSON.stringify(table)}`, moduleType: 'js' };
    },

    configureServer({ middlewares, watcher }) {
      watcher.on('all', (_, file) => {
        if (file.endsWith('.svg')) entries = undefined;
      });
      middlewares.use(serve);
    },

    configurePreviewServer: ({ middlewares }) => void middlewares.use(serve),
  };
}
