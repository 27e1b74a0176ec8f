/*
 * Checks that both account calls reach the host when all conditions hold, and that otherwise they
 * fail with the matching message.
 */
import { expect, test, vi } from 'vitest';
import { deliverArrivals } from '../engine/arrivals.ts';
import { grant } from '../host/answers.ts';
import { type Host, useHost } from '../host/host.ts';
import { quietHost } from '../host/quiet.ts';
import { AwemeUtil } from './AwemeUtil.ts';

const calls: Partial<Host> = {
  checkFollowState: answers => grant('checkFollowAwemeState', answers, { hasFollowed: true }),
  openAccountPage: answers => grant('openAwemeUserProfile', answers, { hasFollowed: false }),
};
/**
 * Changes the app's name alone and keeps the rest of the quiet host's system information.
 */
const inApp = (appName: string): Partial<Host> => ({ systemInfo: () => ({ ...quietHost().systemInfo(), appName }) });

test('the account is asked for in the one app that has it', () => {
  useHost(quietHost({ ...calls, ...inApp('Douyin') }));
  const success = vi.fn();
  AwemeUtil.checkFollowSate({ success });
  AwemeUtil.openUserProile({ success });
  deliverArrivals();
  expect(success.mock.calls).toMatchObject([[{ hasFollowed: true }], [{ hasFollowed: false }]]);
});

// Every row breaks one condition of isSupprot and leaves the others met. The second lacks only the
// page, yet the follow check must fail too.
test.each([
  ['in another app', { ...calls, ...inApp('Toutiao') }],
  ['where the host can’t open the page', { ...calls, ...inApp('Douyin'), openAccountPage: undefined }],
  ['on another host', { ...calls, ...inApp('Douyin'), kind: 'wechat' as const }],
])('%s both calls fail at once', (_, parts) => {
  useHost(quietHost(parts));
  // One list for all callbacks shows their order as well: fail, then complete, with no success.
  // Nothing is delivered in between, so the answers must come synchronously.
  const heard: string[] = [];
  const answers = {
    success: () => heard.push('success'),
    fail: (result: { errMsg: string }) => heard.push(result.errMsg),
    complete: () => heard.push('complete'),
  };
  AwemeUtil.checkFollowSate(answers);
  AwemeUtil.openUserProile(answers);
  expect(heard).toEqual([
    'checkFollowAwemeState:fail not support',
    'complete',
    'openAwemeUserProfile:fail not support',
    'complete',
  ]);
});
