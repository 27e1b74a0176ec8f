import { expect, test } from 'vitest';
import { play, tilt as tiltPhone, wait } from '../../engine/testing/play.ts';
import { openThings } from '../testing/things.ts';
import { liesRight, tilt } from './motion.ts';

test('what has to last begins anew when it was interrupted, and happens once', async () => {
  const { told, tell } = await openThings();
  tilt(liesRight, () => tell('lies'), 1);
  await play(tiltPhone('right'), tiltPhone('left'), wait(0.6), tiltPhone('right'), wait(0.3));
  expect(told()).toBe('');
  await play(wait(0.3));
  expect(told()).toBe('lies');
  await play(tiltPhone('left'), tiltPhone('right'), wait(1));
  expect(told()).toBe('');
});
