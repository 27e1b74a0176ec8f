import { expect, test } from 'vitest';
import { drag as finger, play } from '../../engine/testing/play.ts';
import { openThings } from '../testing/things.ts';
import { pull } from './drag.ts';

test('what lies in something larger stays under the finger', async () => {
  const { thing, other } = await openThings();
  other.scale = 2;
  other.adopt(thing);
  pull(thing);
  const { x } = thing.worldPoint();
  await play(finger('thing', [-60, 0]));
  expect(thing.worldPoint().x - x).toBeCloseTo(-60);
});
