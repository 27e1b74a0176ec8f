import { expect, test } from 'vitest';
import { pinch, play, spread } from '../../engine/testing/play.ts';
import { openThings } from '../testing/things.ts';
import { tap } from './tap.ts';
import { pinch as whenPinched, zoom } from './twoFingers.ts';

test.each([
  ['grows', 0.4, 0.95, spread('other', 60, 110), spread('other', 60, 110)],
  ['shrinks', 1, 0.4, pinch('other', 90, 50), pinch('other', 90, 50)],
])('what %s until it is large or small enough stays so', async (_, scale, until, little, more) => {
  const { thing, other, told, tell } = await openThings();
  thing.scale = scale;
  zoom(thing, { by: other, least: 0.3, until, zoomed: () => tell('done') });
  await play(little);
  expect(told()).toBe('');
  await play(more);
  const size = thing.scale;
  await play(spread('other', 60, 90), pinch('other', 90, 60));
  expect([told(), thing.scale]).toEqual(['done', size]);
});

test('fingers that have not come near enough have tapped on nothing', async () => {
  const { level, thing, told, tell } = await openThings();
  whenPinched(level.node, () => tell('pinched'));
  tap(thing, () => tell('tapped'), { at: 'end', shared: true });
  await play(pinch('thing', 90, 60));
  expect(told()).toBe('');
});
