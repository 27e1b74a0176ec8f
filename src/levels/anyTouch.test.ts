import { levels } from 'virtual:levels';
import { expect, test } from 'vitest';
import { play, scribble } from '../engine/testing/play.ts';
import { openLevel } from '../level/testing/openLevel.ts';

test.each(Object.keys(levels))('%s bears a thousand senseless touches, and can be left', async name => {
  const level = await openLevel(name);
  await play(scribble(1000));
  await openLevel(name);
  expect(level.node.destroyed).toBe(true);
});
