import { expect, test, vi } from 'vitest';
import { backUpProgress, restoreProgress } from '../core/backup.ts';
import { node } from '../engine/plan.ts';
import { keepIn, memoryStore, store } from '../engine/store.ts';
import { inTurn, play, tap } from '../engine/testing/play.ts';
import { openWith } from '../engine/testing/scene.ts';
import { type Answers, type Dialog, type Launch, useHost } from '../host/host.ts';
import { quietHost } from '../host/quiet.ts';
import { reportLaunches } from '../utils/launches.ts';
import plan from './HubTools.prefab.ts';
import { HubTools } from './HubTools.ts';

const open = () => openWith(node('', { with: () => [new HubTools()] }, plan));

test('progress is wiped after a question only', async () => {
  let confirm = false;
  const exit = vi.fn();
  const dialog = (_: Dialog, answers?: Answers<{ confirm: boolean }>) => answers!.success!({ errMsg: '', confirm });
  useHost(quietHost({ dialog, exit }));
  keepIn(memoryStore({ lastLevel2: '7' }));
  backUpProgress();
  open();
  await play(tap('TestClearData'));
  expect([store.length, exit.mock.calls.length]).toEqual([1, 0]);
  confirm = true;
  await play(tap('TestClearData'));
  expect([store.length, exit.mock.calls.length]).toEqual([0, 1]);
  restoreProgress();
  expect(store.length).toBe(0);
});

test('launches are told without what they say about the player', async () => {
  let come = (_: Launch) => {};
  const reported: unknown[] = [];
  const shown: string[] = [];
  useHost(
    quietHost({
      launch: { scene: 23001, query: { token: 'secret' }, openid: 'somebody' },
      systemInfo: () => ({ appName: 'Douyin' }) as never,
      onShow: listener => (come = listener),
      reportAnalytics: (_, data) => reported.push(data),
      dialog: ({ content }) => shown.push(content),
    }),
  );
  reportLaunches();
  open();
  await play(inTurn(...Array.from({ length: 9 }, () => tap('launches'))));
  expect(shown).toEqual([]);
  await play(tap('launches'));
  expect(shown).toEqual(['前台事件null\n启动参数{"scene":23001}']);

  for (const scene of [23001, '023001', 1001, '021001', undefined]) come({ scene, location: 'bar', uid: '7' });
  expect(reported).toEqual([
    { scene: 23001, location: 'bar' },
    { scene: '023001', location: 'bar' },
    { location: 'bar' },
  ]);
});
