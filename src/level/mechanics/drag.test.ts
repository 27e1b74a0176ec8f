import { expect, test } from 'vitest';
import { drag as finger, play, wait } from '../../engine/testing/play.ts';
import { openThings } from '../testing/things.ts';
import { nothing } from './acts.ts';
import { drag, pull } from './drag.ts';
import { goHome, settle } from './home.ts';

test('what lies in something larger stays under the finger', async () => {
  const { thing, other } = await openThings();
  other.scale = 2;
  other.adopt(thing);
  pull(thing);
  const { x } = thing.worldPoint();
  await play(finger('thing', [-60, 0]));
  expect(thing.worldPoint().x - x).toBeCloseTo(-60);
});

test('what is on its way home can be caught', async () => {
  const { thing } = await openThings();
  pull(thing);
  settle(thing);
  const home = thing.x;
  thing.x += 200;
  goHome(thing, 1);
  await play(finger('thing', [60, 0]), wait(1));
  expect(thing.x - home).toBeGreaterThan(200);
});

test.each<[string, [number, number], [number, number]]>([
  ['under the bar', [0, 560], [0, 458]],
  ['beyond the foot', [0, -640], [0, -568]],
  ['beyond an edge', [-400, 100], [-320, 100]],
])('what stays where it is left stays in reach, also %s', async (_, way, place) => {
  const { thing, other, where } = await openThings();
  drag(thing, () => false, nothing, { back: 'never' });
  await play(finger('thing', way), wait(0.2));
  expect(where()).toEqual(place);
  pull(other);
  await play(finger('other', [way[0] - 200, way[1]]), wait(0.2));
  expect([other.x, other.y].map(Math.round)).toEqual(place);
});

test('what is left outside of the frame that cuts it off comes back to its edge', async () => {
  const { thing, other } = await openThings();
  Object.assign(other, { width: 400, height: 400, clips: true });
  other.adopt(thing);
  drag(thing, () => false, nothing, { back: 'never' });
  await play(finger('thing', [0, -300]), wait(0.2));
  expect(Math.round(thing.y)).toBe(-200);
});
