/// <reference types="vitest/config" />
import { defineConfig } from 'vite';
import { phones } from './server/phones.ts';
import { localServices } from './server/services.ts';
import { parts } from './tools/parts.ts';
import { pictures } from './tools/pictures.ts';

/** One folder a build: its files need no hashes in their names, which keeps the list of 840 levels short. */
const build = Date.now().toString(36);

export default defineConfig({
  base: './',
  plugins: [pictures(), parts(), localServices(), phones()],
  /** Pressed pictures come by the thousand; nobody has to be told of them. */
  server: { watch: { ignored: ['**/.cache/**'] } },
  test: {
    /** The game talks a lot; only what a failed test said is of interest. */
    silent: 'passed-only',
    globalSetup: 'test/plays.ts',
    /** A busy machine is no fault of the game's. */
    testTimeout: 30_000,
  },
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
        codeSplitting: {
          // What the page starts with is one file, what its panels share another, what levels share a third; each level and
          // panel has one of its own.
          groups: [
            { name: 'game', tags: ['$initial'], test: /^(?!\0virtual:every)/ },
            { name: 'home', test: /[\\/]src[\\/](hub|core|utils|panels)[\\/]/, minShareCount: 2 },
            { name: 'level', test: /[\\/]src[\\/](?!levels|host)/, minShareCount: 2 },
          ],
        },
      },
    },
  },
});
