import { mergeConfig } from 'vite';
import { defineConfig } from 'vitest/config';
import { BaseSequencer, type TestSpecification } from 'vitest/node';
import game from './vite.config.ts';

/** What plays every level lies beside their families, what plays in a real browser lies in `test/`. */
const isLong = ({ moduleId }: TestSpecification) => /\/(src\/levels|test)\/[^/]+$/.test(moduleId);

/** A long file that begins last would keep everybody waiting. */
class LongestFirst extends BaseSequencer {
  async sort(files: TestSpecification[]) {
    const sorted = await super.sort(files);
    return [...sorted.filter(isLong), ...sorted.filter(file => !isLong(file))];
  }
}

export default mergeConfig(
  game,
  defineConfig({
    test: {
      /** The game talks a lot; only what a failed test said is of interest. */
      silent: 'passed-only',
      /** One failure brings no other: what a test has put in the place of something is gone before the next one. */
      restoreMocks: true,
      unstubGlobals: true,
      unstubEnvs: true,
      setupFiles: 'test/realTime.ts',
      globalSetup: ['test/leftOut.ts', 'test/builtOnce.ts'],
      sequence: { sequencer: LongestFirst },
      /** A busy machine is no fault of the game's. */
      testTimeout: 30_000,
      expect: { poll: { timeout: 20_000 } },
    },
  }),
);
