import type { Move } from '../../src/engine/testing/play.ts';

interface Row {
  win: Move | Move[];
  wrong?: Move | Move[];
}

/** The plays of the families whose tests have been read: this module stands in for the test runner meanwhile. */
export const table = new Map<string, Row>();

export const test = {
  each: (rows: [level: string, Row][]) => () => {
    for (const [level, row] of rows) table.set(level, row);
  },
};
export const expect = undefined;
export const vi = { setConfig() {} };
