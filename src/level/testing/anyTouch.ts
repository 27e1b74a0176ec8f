import { expect, test } from 'vitest';
import { play, scribble } from '../../engine/testing/play.ts';
import { everyLevel } from './everyLevel.ts';
import { openLevel } from './openLevel.ts';

/** One file for all levels would keep everybody waiting: so many of them share these, and run side by side. */
const FILES = 4;

/** Plays the levels that fall to this file, counted from 0. */
export const bearAnyTouch = (file: number) =>
  test.each(everyLevel.filter((_, index) => index % FILES === file))(
    '%s bears a thousand senseless touches, and can be left',
    async name => {
      const level = await openLevel(name);
      await play(scribble(1000));
      await openLevel(name);
      expect(level.node.destroyed).toBe(true);
    },
  );
