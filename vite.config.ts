import { defineConfig, minifySync, type Plugin } from 'vite';
import { phones } from './server/phones.ts';
import { localServices } from './server/services.ts';
import { packs } from './tools/packs.ts';
import { parts } from './tools/parts.ts';
import { pictures } from './tools/pictures.ts';

/** One folder a build: its files need no hashes in their names, which keeps the list of hundreds of levels short. */
const build = Date.now().toString(36);

/** No script that comes later has styles or is preloaded: Vite's helper for these would only be more to fetch. */
const plainImports: Plugin = {
  name: 'plain-imports',
  enforce: 'pre',
  load: id => (id.endsWith('vite/preload-helper.js') ? 'export const __vitePreload = load => load()' : undefined),
  generateBundle(_, bundle) {
    const styles = Object.keys(bundle).filter(file => file.endsWith('.css'));
    if (styles.length) this.error(`Nobody fetches ${styles}: import it with ?inline`);
  },
};

/** What stands in the page itself is as short as the scripts beside it. */
const shortPage: Plugin = {
  name: 'short-page',
  apply: 'build',
  transformIndexHtml: {
    order: 'post',
    handler: page =>
      page
        .replace(/(?<=<script>).*?(?=<\/script>)/gs, script => minifySync('page.js', script).code)
        .replace(/<!--.*?-->|\n\s*/gs, ''),
  },
};

export default defineConfig({
  base: './',
  plugins: [plainImports, shortPage, pictures(), packs(), parts(), localServices(), phones()],
  /** Pressed pictures come by the thousand; nobody has to be told of them. */
  server: { watch: { ignored: ['**/.cache/**'] } },
  build: {
    // Browsers inside apps are years old. The `lib` in tsconfig.json has only the functions that these know. Chrome 90 does
    // as well: it fails only at `act?.(...some, more)`, and to spare it that would make the game larger.
    target: ['ios15', 'chrome91', 'firefox90'],
    modulePreload: false,
    reportCompressedSize: false,
    rolldownOptions: {
      /** That drawing takes its time is no news. */
      checks: { pluginTimings: false },
      output: {
        entryFileNames: `${build}/[name].js`,
        chunkFileNames: `${build}/[name].js`,
        assetFileNames: `${build}/[name][extname]`,
        // Chromium compiles the first file's functions while it arrives, not one by one when they are called.
        postBanner: ({ isEntry }) => (isEntry ? '//# allFunctionsCalledOnLoad' : ''),
        codeSplitting: {
          // What the page starts with is one file, what the hero's household shares another, what panels share a third, what
          // levels share a fourth; each level and panel has one of its own.
          groups: [
            { name: 'game', tags: ['$initial'], test: /^(?!\0virtual:every)/ },
            {
              name: 'household',
              test: /[\\/]src[\\/](hub[\\/]grow|core|utils[\\/](AdUtils|ads))[\\/.]/,
              minShareCount: 2,
            },
            { name: 'home', test: /[\\/]src[\\/](hub|core|utils|panels)[\\/]/, minShareCount: 2 },
            { name: 'level', test: /[\\/]src[\\/](?!levels|host)/, minShareCount: 2 },
          ],
        },
      },
    },
  },
});
