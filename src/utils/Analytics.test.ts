/*
 * Checks how analytics reports reach the ad kit, which levels count as stages, and how the
 * sampling rate is kept. The first test needs the adapter not to be loaded yet, so it must stay
 * ahead of anything that imports it. The sampling cases load the module afresh because its
 * decision lasts a whole run.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { keepIn, memoryStore, store } from '../engine/store.ts';
import { useHost } from '../host/host.ts';
import { quietAdKit, quietHost } from '../host/quiet.ts';
import { Analytics } from './Analytics.ts';
import { AnalyticsLevel } from './AnalyticsLevel.ts';

const RATE = 'Brel.DsSdk.Analytics.SamplingRate';
const reportAnalytics = vi.fn();

beforeEach(() => {
  vi.useFakeTimers();
  for (const how of ['log', 'warn', 'error'] as const) vi.spyOn(console, how).mockImplementation(() => {});
  useHost(quietHost({ adKit: { ...quietAdKit(), reportAnalytics } }));
  keepIn(memoryStore());
  reportAnalytics.mockClear();
});

test('reports go to the kit once there is an adapter, with the time since the level began', async () => {
  Analytics.event({ eventId: 'View_show', extra: { GameUI_show: 1 } });
  expect(Analytics.isImplemented()).toBe(false);
  expect(reportAnalytics).not.toHaveBeenCalled();

  await import('./AnalyticsQuenby.ts');
  expect(Analytics.isImplemented()).toBe(true);
  // A minute passes between loading the adapter and the level's start, so a clock that levelStart
  // failed to reset would give 62.5 seconds, not 2.5.
  vi.advanceTimersByTime(60_000);
  Analytics.levelStart('Chapter_1_6');
  vi.advanceTimersByTime(2500);
  Analytics.levelFail('Chapter_1_6', { failFrequency: 0 });
  Analytics.levelSuccess('Chapter_1_6', { failFrequency: 0 });
  // Differences of fractional seconds are inexact, hence closeTo.
  const end = { stage: 'Chapter_1_6', cost_t: expect.closeTo(2.5) };
  expect(reportAnalytics.mock.calls).toEqual([
    ['Chapter', { Chapter_1_6: 1 }],
    ['user_action', { ...end, status: 2, failed_times: 1 }],
    ['user_action', { ...end, status: 1, failed_times: 0 }],
  ]);
});

test.each([
  [1, 1, 'Chapter_1_1'],
  [101, 1, 'Chapter_1_101'],
  [106, 1, undefined],
  [2, 1, undefined],
  [1, 2, undefined],
  [11, 6, 'Chapter_1_11'],
  [16, 6, undefined],
  [6, 10, 'Chapter_5_6'],
  [1, 11, undefined],
])('level %i of chapter %i is the stage %s', (level, chapter, stage) => {
  expect(AnalyticsLevel.get(level, chapter)).toBe(stage);
});

test.each([
  ['', true],
  ['nonsense', true],
  ['0', false],
  ['0.5', false],
  ['0.7', true],
])('a stored rate of "%s" decides once a run: %s', async (rate, reported) => {
  // The reset forgets the earlier decision, and also means that the store module must be imported
  // again. With the draw fixed at 0.6, a rate of 0.5 says no and 0.7 says yes; unreadable text
  // counts as 1.
  vi.resetModules();
  const { Analytics } = await import('./Analytics.ts');
  const { keepIn } = await import('../engine/store.ts');
  keepIn(memoryStore({ [RATE]: rate }));
  vi.spyOn(Math, 'random').mockReturnValue(0.6);
  expect(Analytics.shouldReport()).toBe(reported);
  Analytics.setSamplingRate(reported ? 0 : 1);
  expect(Analytics.shouldReport()).toBe(reported);
});

test('only a number becomes the rate', () => {
  Analytics.setSamplingRate(0.5);
  Analytics.setSamplingRate('0.7');
  expect(store.getItem(RATE)).toBe('0.5');
});
