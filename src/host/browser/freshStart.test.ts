import { expect, test, vi } from 'vitest';
import { button } from '../../engine/button.ts';
import { memoryStore } from '../../engine/store.ts';
import { play, tap } from '../../engine/testing/play.ts';
import { openWith } from '../../engine/testing/scene.ts';
import { until } from '../../engine/testing/waiting.ts';

test('the page begins anew once, whatever is missing, and who taps meanwhile goes nowhere in the old one', async () => {
  const beginAnew = vi.fn();
  vi.stubGlobal('localStorage', memoryStore());
  vi.stubGlobal('canBeginAnew', async () => true);
  vi.stubGlobal('beginAnew', beginAnew);
  const { freshStart } = await import('./freshStart.ts');
  const go = vi.fn();
  openWith(button('go', go, { size: [200, 100] }));
  for (const _ of ['the household', 'the gifts']) freshStart(begin => begin!('StartScene'));
  await until(() => beginAnew.mock.calls.length);
  await play(tap('go'));
  expect(go).not.toHaveBeenCalled();
  expect(beginAnew).toHaveBeenCalledOnce();
});
