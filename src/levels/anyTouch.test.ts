import { expect, test } from 'vitest';
import { play, scribble } from '../engine/testing/play.ts';
import { everyLevel } from '../level/testing/everyLevel.ts';
import { openLevel } from '../level/testing/openLevel.ts';

test.each(everyLevel)('%s bears a thousand senseless touches, and can be left', async name => {
  const level = await openLevel(name);
  await play(scribble(1000));
  await openLevel(name);
  expect(level.node.destroyed).toBe(true);
});
