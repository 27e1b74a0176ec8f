/*
 * Plays touches and wheel events on lists and page views, and checks where they come to rest and
 * what they tell. Offsets grow as the content moves up, or to the left in a page view. The moves
 * within a test build on each other, as each starts from the offset or page that the last one
 * left.
 */
import { expect, test } from 'vitest';
import { button } from './button.ts';
import { PageView, pageView } from './pageView.ts';
import { node } from './plan.ts';
import { ScrollView, scrollView } from './scrollView.ts';
import { atOnce, drag, flick, hold, inTurn, type Move, play, tap, wait } from './testing/play.ts';
import { openWith } from './testing/scene.ts';

test('a list lets taps through and takes drags away', async () => {
  const told: unknown[] = [];
  const entries = Array.from({ length: 10 }, (_, index) =>
    button(`entry${index}`, () => told.push(index), { size: [200, 100] }),
  );
  const find = openWith(scrollView('list', { size: [200, 300] }, ...entries));
  const list = find('list').get(ScrollView)!;
  find('entry1').on('touchcancel', () => told.push('cancel'));
  find('list').on('scrollEnded', () => told.push('rest'));

  await play(tap('entry1'));
  expect([told, list.offset]).toEqual([[1], 0]);
  // The drag is taken from the entry, which hears a cancel instead of a second tap; the list tells
  // once that it has come to rest.
  await play(drag('entry1', [0, 100]), wait(2));
  expect(told).toEqual([1, 'cancel', 'rest']);
  const { offset } = list;
  expect(offset).toBeGreaterThanOrEqual(90);
  // A drag across the list makes it let go of the finger, so nothing moves.
  await play(drag([0, 0], [60, 0]));
  expect(list.offset).toBe(offset);
  await play(drag([0, 0], [0, -500]), wait(2));
  expect(list.offset).toBe(0);
  // Ten entries of 100 in a window of 300 leave 700 to scroll; whatever is pulled beyond that
  // comes back.
  await play(drag([0, 0], [0, 1200], 0.2), wait(3));
  expect(list.offset).toBe(700);
  find('list').emit('wheel', { x: 0, y: -250 });
  expect(list.offset).toBe(450);
});

test('a list scrolls also while a thumb rests on it', async () => {
  const list = openWith(scrollView('list', { size: [200, 300] }, node('', { size: [200, 900] })))('list');
  // The second finger takes the list over from the resting one.
  await play(atOnce(hold([-50, -100], 1), inTurn(wait(0.1), drag('list', [0, 100]))));
  expect(list.get(ScrollView)!.offset).toBeGreaterThanOrEqual(85);
});

test('a page view turns one page at a time', async () => {
  const pages = Array.from({ length: 3 }, () => node('', { size: [400, 300] }));
  const find = openWith(pageView('pages', { size: [400, 300], dots: [0, -180] }, ...pages));
  const view = find('pages').get(PageView)!;
  const visited: number[] = [];
  find('pages').on('pageChanged', () => visited.push(view.page));
  // Slow drags of 60 fall back to their page, and the last 300 finds no page before the first, so
  // only two of these five tell of a change.
  for (const way of [-300, -60, 60, 300, 300]) await play(drag('pages', [way, 0], 1), wait(1));
  await play(flick('pages', [-80, 0]), wait(1));
  expect(visited).toEqual([1, 0, 1]);
  expect(view.offset).toBe(400);
});

test('a flick on a trackpad, which rolls on for a second, turns one page; the next one another', async () => {
  const pages = Array.from({ length: 6 }, () => node('', { size: [400, 300] }));
  const find = openWith(pageView('pages', { size: [400, 300] }, ...pages));
  const view = find('pages').get(PageView)!;
  // The small y stands for an unsteady finger; it stays below x, so that the roll counts as
  // sideways.
  const roll = (frames: number, way: (frame: number) => number): Move =>
    function* () {
      for (let frame = 0; frame < frames; frame++) {
        find('pages').emit('wheel', { x: way(frame), y: frame % 3 });
        yield;
      }
    };
  // Grows from 5 to 80 within six frames, then fades by a twentieth per frame, to 3 at the end of
  // 75.
  const push = (frames: number, way = 1) =>
    roll(frames, frame => way * Math.ceil(frame < 5 ? 5 + 15 * frame : 80 * 0.95 ** (frame - 5)));
  const visited: number[] = [];
  // The push of 30 frames is cut short while still rolling, yet the one after it turns a page of
  // its own.
  for (const move of [push(75), push(75), push(30), inTurn(push(75), wait(0.3)), push(75, -1), wait(1)]) {
    await play(move);
    visited.push(view.page);
  }
  expect(visited).toEqual([1, 2, 3, 4, 3, 3]);
  // A single event, like a notch of a mouse wheel: two of them, half a second apart, turn two
  // pages.
  const notch = inTurn(
    roll(1, () => 100),
    wait(0.5),
  );
  await play(notch, notch);
  expect(view.page).toBe(5);
});
