/*
 * Checks with fake timers and a stubbed `fetch` how often `picture` asks: a second time after six
 * seconds of silence, and no more once an answer has come.
 */
import { setImmediate as tick } from 'node:timers/promises';
import { expect, test, vi } from 'vitest';
import { picture } from './pictures.ts';

test('a picture whose request hangs is asked for once more, one that has come is not', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const asked: ((answer: unknown) => void)[] = [];
  vi.stubGlobal('fetch', () => new Promise(resolve => asked.push(resolve)));
  vi.stubGlobal('createImageBitmap', async () => ({ width: 20, height: 40 }));
  const come = (place: number) => asked[place]({ ok: true, blob: async () => {} });

  const slow = picture('/slow.png');
  await vi.advanceTimersByTimeAsync(6000);
  come(1);
  expect(await slow).toMatchObject({ width: 10, height: 20 });

  const quick = picture('/quick.png');
  await tick();
  come(2);
  await quick;
  // The first picture took places 0 and 1, this one place 2; a timer left running would add a
  // fourth request here.
  await vi.advanceTimersByTimeAsync(60_000);
  expect(asked).toHaveLength(3);
});
