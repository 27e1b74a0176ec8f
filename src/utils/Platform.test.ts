/*
 * Runs the login from the host's codes to the service's reply, with fetch, the console and the
 * store replaced. A launch stands for a new start of the game: modules lose their state, while the
 * store of the current test carries over. Tests launch, let pending answers settle, and then look
 * at the requests, the callbacks and what was kept.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { keepIn, memoryStore, store } from '../engine/store.ts';
import type { Host } from '../host/host.ts';

/**
 * Both tokens contain the word "secret", so that one pattern can find either of them where it must
 * not appear.
 */
const DATA = { gid: 'player 7', token: 'first secret', tt_access_token: 'second secret', tt_expires_in: 60 };

let requests: { url: string; headers: Record<string, string>; body: any }[];
let reply: () => Response;
const written: unknown[] = [];

/** Every launch reads all modules anew. */
async function launch(parts: Partial<Host> = {}) {
  // Without the reset, the logged-in flag, the login in memory and the service's address would
  // survive from the previous launch.
  vi.resetModules();
  const { useHost } = await import('../host/host.ts');
  const { quietHost } = await import('../host/quiet.ts');
  const { deliverArrivals } = await import('../engine/arrivals.ts');
  const { keepIn } = await import('../engine/store.ts');
  // The fresh store module is given the store of this test file, so a second launch finds what the
  // first one wrote.
  keepIn(store);
  useHost(quietHost(parts));
  const { DeveloperService } = await import('./DeveloperService.ts');
  const { recallLoginInfo } = await import('./Platform.tt.brel.ts');
  const { Platform } = await import('./Platform.ts');
  // Recalling needs the host in place, because its vault opens the kept tokens.
  recallLoginInfo();
  DeveloperService.setup({ urlPrefix: 'https://service/', requestHeader: { chn: 'channel' } });
  // A login is a chain of answers, each of which may start the next step. Deliveries and promise
  // turns therefore alternate, up to a fixed number of rounds that is meant to outlast the chain.
  const settle = async () => {
    for (let turn = 0; turn < 20; turn++) {
      deliverArrivals();
      await Promise.resolve();
    }
  };
  // Lets the recalled login arrive before the test asks for it.
  await settle();
  const login = async (options = {}) => {
    const answers = { success: vi.fn(), fail: vi.fn(), complete: vi.fn() };
    Platform.loginDeveloperService({ ...options, onGetDeveloperServiceLoginInfo: answers });
    await settle();
    return answers;
  };
  return { Platform, DeveloperService, login, settle };
}

beforeEach(() => {
  keepIn(memoryStore());
  requests = [];
  written.length = 0;
  reply = () => Response.json({ c: 0, d: DATA });
  vi.stubGlobal('fetch', async (url: string, { headers, body }: any) => {
    requests.push({ url, headers, body: body && JSON.parse(body) });
    return reply();
  });
  // What would be printed is collected, so that a test can search it for tokens.
  for (const how of ['log', 'warn', 'error'] as const)
    vi.spyOn(console, how).mockImplementation((...words) => void written.push(...words));
});

describe('the login', () => {
  test('sends what the host gives, once a run, and tells what the service answers', async () => {
    const { login } = await launch();
    const { success, complete, fail } = await login();
    expect(requests).toEqual([
      {
        url: 'https://service/api/auth/tt/login',
        headers: expect.objectContaining({ 'tt-app-name': 'quiet', chn: 'channel', 'screen-width': '640' }),
        body: { code: 'code', anonymous_code: 'anonymous code', iv: 'iv', encrypted_data: 'data' },
      },
    ]);
    const info = { gid: 'player 7', token: 'first secret', ttAccessToken: 'second secret', ttATExpiresIn: 60 };
    expect(success).toHaveBeenCalledExactlyOnceWith(
      expect.objectContaining({ errMsg: 'loginDeveloperService:ok', ...info }),
    );
    expect(complete).toHaveBeenCalledOnce();
    expect(fail).not.toHaveBeenCalled();

    // The first call finds the player logged in and sends nothing; only "again" brings a second
    // request.
    await login();
    expect(requests).toHaveLength(1);
    await login({ again: true });
    expect(requests).toHaveLength(2);
  });

  test('keeps its tokens from the console and, in the clear, from the store', async () => {
    const { login, Platform } = await launch();
    await login();
    const seen = JSON.stringify([written, store.getItem('Platform.DeveloperServiceLoginInfo')]);
    // Finding the player's id proves that the login was really written, without which the absence
    // of the tokens would prove nothing.
    expect(seen).toContain('player 7');
    expect(seen).not.toMatch(/secret|anonymous code/);
    expect(Platform.getUserInfo()?.userInfo.nickName).toBe('玩家');

    // The next launch has to get the readable token back from the sealed copy in the store.
    const next = await launch();
    expect(next.Platform.getDeveloperServiceLoginInfo()).toMatchObject({ token: 'first secret', gid: 'player 7' });
  });

  test('goes on without the player’s data, but not without the host’s codes', async () => {
    const refusing: Partial<Host> = { getUserInfo: (_, { fail }) => fail!({ errMsg: 'getUserInfo:fail auth deny' }) };
    await (await launch(refusing)).login();
    expect(requests[0].body).toEqual({ code: 'code', anonymous_code: 'anonymous code' });
    // Three ways to end before the service is asked: another platform, a refused login, and a
    // reply that lacks the anonymous code. None of them calls fail, and the single request counted
    // at the end is that of the launch above.
    for (const parts of [
      { kind: 'wechat' },
      { login: (_, { fail }) => fail!({ errMsg: 'login:fail cancel' }) },
      { login: (_, { success }) => success!({ errMsg: 'login:ok', code: 'code' }) },
    ] satisfies Partial<Host>[]) {
      const { fail } = await (await launch(parts)).login();
      expect(fail).not.toHaveBeenCalled();
    }
    expect(requests).toHaveLength(1);
  });

  // The service's own code is passed on if it isn't zero, as with 5. A missing code, or a 0 beside
  // unusable data, becomes -1. The status is judged before the text, so the empty body of the 500
  // is never parsed.
  test.each([
    ['data cannot be parsed', -1, () => new Response('<html>')],
    ['not return to the relevant data', 5, () => Response.json({ c: 5 })],
    ['not return to the client expectations', -1, () => Response.json({ c: 0, d: { ...DATA, tt_access_token: '' } })],
    ['no answer from the service (500)', -1, () => new Response('', { status: 500 })],
  ])('fails with "%s"', async (reason, errCode, answer) => {
    reply = answer;
    const { login, Platform } = await launch();
    const { success, fail, complete } = await login();
    const result = { errMsg: `loginDeveloperService:fail ${reason}`, errCode };
    expect(fail.mock.calls).toEqual([[result]]);
    expect(complete.mock.calls).toEqual([[result]]);
    expect(success).not.toHaveBeenCalled();
    expect(Platform.getDeveloperServiceLoginInfo()).toBeUndefined();
  });
});

// Each row gives the options, how many milliseconds the kept token still lives, and how many new
// logins that should cause. In the first row the token ends at this very moment and would no
// longer count as living, yet it is used because age doesn't matter there.
test.each([
  ['any will do', { callbackUseCachePriority: true }, 0, 0],
  ['it must still live, and does', { callbackUseAvailableCachePriority: true }, 1000, 0],
  ['it must still live, and doesn’t', { callbackUseAvailableCachePriority: true }, -1000, 1],
  ['none will do', {}, 1000, 1],
])('the login of an earlier run, where %s', async (_, options, lives, logins) => {
  const kept = { gid: 'g', token: 't', ttAccessToken: 'a', ttATExpiresTimestamp: Date.now() + lives };
  store.setItem('Platform.DeveloperServiceLoginInfo', JSON.stringify(kept));
  const { Platform, settle } = await launch();
  const success = vi.fn();
  // The kept login is returned at once in every row, even where a new login is started for the
  // callback.
  expect(Platform.getDeveloperServiceLoginInfo({ ...options, callback: { success } })).toMatchObject({ gid: 'g' });
  await settle();
  expect(success).toHaveBeenCalledOnce();
  expect(requests).toHaveLength(logins);
});

// Text that can't be parsed, a value that is no record, and a userInfo that is no record all give
// undefined and throw nothing.
test.each(['{', '5', '{"userInfo":"x"}'])('a player kept as %s is none', async text => {
  store.setItem('Platform.UserInfo', text);
  const { Platform } = await launch();
  expect(Platform.getUserInfo()).toBeUndefined();
});

// One bad field costs only itself: the name falls back to empty text, and the picture stays.
test('a player’s name that is no text is not read', async () => {
  store.setItem('Platform.UserInfo', '{"userInfo":{"nickName":7,"avatarUrl":"face.png"}}');
  const { Platform } = await launch();
  expect(Platform.getUserInfo()).toEqual({ userInfo: { nickName: '', avatarUrl: 'face.png' } });
});

test('the service’s address and headers keep their first values', async () => {
  const { DeveloperService, settle } = await launch();
  // The second setup changes neither the address nor "chn", but a header name not seen before is
  // still added.
  DeveloperService.setup({ domainName: 'elsewhere', requestHeader: { chn: 'other', 'app-ver': '1' } });
  DeveloperService.openAndSendXMLHttpRequest('path', () => {});
  await settle();
  expect(requests[0]).toMatchObject({ url: 'https://service/path', headers: { chn: 'channel', 'app-ver': '1' } });
});
