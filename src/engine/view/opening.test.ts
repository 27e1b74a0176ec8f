/*
 * These tests run an `Opening` on a small scene and look at three things: which pictures are asked
 * for, what the store keeps for the next start, and how often `paintNow` is called. Time is faked,
 * because the opening works by deadlines and repeated looks.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { node } from '../plan.ts';
import { Sprite } from '../sprite.ts';
import { keepIn, memoryStore, store } from '../store.ts';
import { openWith } from '../testing/scene.ts';
import { pass } from '../testing/waiting.ts';
import { textures } from '../textures.ts';
import { Opening } from './opening.ts';

beforeEach(() => void vi.useFakeTimers());

test('the next start asks ahead for what this one shows, not for all that any start ever did', async () => {
  keepIn(memoryStore({ picturesOfLastStart: '/hut.png /house.png' }));
  const find = openWith(node('house'), node('panel', { active: false }));
  new Opening('test', () => {}, []).paint();
  expect([textures.isAwaited('/hut.png'), textures.isAwaited('/house.png')]).toEqual([true, true]);
  // Set after the painting, these still count, for `finish` gathers the pictures only at a later
  // look. The panel is inactive, so its picture is left out.
  for (const name of ['house', 'panel']) find(name).attach(new Sprite()).picture = `/${name}.png`;
  await pass(5);
  expect(store.getItem('picturesOfLastStart')).toBe('/house.png');

  // With the panel active a new list would hold its picture too, so an unchanged entry shows that
  // nothing was written away from home.
  find('panel').active = true;
  new Opening('home', () => {}, []).paint();
  await pass(5);
  expect(store.getItem('picturesOfLastStart'), 'elsewhere').toBe('/house.png');
});

test('what home can wait for is unpacked before the first painting where the game begins elsewhere', () => {
  const postMessage = vi.fn();
  vi.stubGlobal('unpacker', { postMessage });
  // A picture still on its way holds the painting back; otherwise both openings would get as far
  // as unpacking.
  openWith(node('box'))('box').attach(new Sprite()).picture = '/box.png';
  const calls = ['test', 'elsewhere'].map(home => {
    new Opening(home, () => {}, []).paint();
    return postMessage.mock.calls.length;
  });
  expect(calls).toEqual([0, 1]);
});

test('a screen that was emptied shows again at once what was there, whatever else is on its way', async () => {
  const paintNow = vi.fn();
  openWith(node('house'));
  await pass(1);
  const opening = new Opening('home', paintNow, []);
  opening.paint();
  // This makes the textures busy again, so the second `paint` returns early, while `renew` goes
  // straight to `paintNow`.
  textures.ask('/late.png');
  opening.paint();
  expect(paintNow).toHaveBeenCalledTimes(1);
  opening.renew();
  expect(paintNow).toHaveBeenCalledTimes(2);
});
