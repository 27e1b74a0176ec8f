import { expect, test } from 'vitest';
import { button } from './button.ts';
import { PageView, pageView } from './pageView.ts';
import { node } from './plan.ts';
import { ScrollView, scrollView } from './scrollView.ts';
import { atOnce, drag, flick, hold, inTurn, play, tap, wait } from './testing/play.ts';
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
  await play(drag('entry1', [0, 100]), wait(2));
  expect(told).toEqual([1, 'cancel', 'rest']);
  const { offset } = list;
  expect(offset).toBeGreaterThanOrEqual(90);
  await play(drag([0, 0], [60, 0]));
  expect(list.offset).toBe(offset);
  await play(drag([0, 0], [0, -500]), wait(2));
  expect(list.offset).toBe(0);
  await play(drag([0, 0], [0, 1200], 0.2), wait(3));
  expect(list.offset).toBe(700);
  find('list').emit('wheel', -250);
  expect(list.offset).toBe(450);
});

test('a list scrolls also while a thumb rests on it', async () => {
  const list = openWith(scrollView('list', { size: [200, 300] }, node('', { size: [200, 900] })))('list');
  await play(atOnce(hold([-50, -100], 1), inTurn(wait(0.1), drag('list', [0, 100]))));
  expect(list.get(ScrollView)!.offset).toBeGreaterThanOrEqual(85);
});

test('a page view turns one page at a time', async () => {
  const pages = Array.from({ length: 3 }, () => node('', { size: [400, 300] }));
  const find = openWith(pageView('pages', { size: [400, 300], dots: [0, -180] }, ...pages));
  const view = find('pages').get(PageView)!;
  const visited: number[] = [];
  find('pages').on('pageChanged', () => visited.push(view.page));
  for (const way of [-300, -60, 60, 300, 300]) await play(drag('pages', [way, 0], 1), wait(1));
  await play(flick('pages', [-80, 0]), wait(1));
  expect(visited).toEqual([1, 0, 1]);
  expect(view.offset).toBe(400);
});
