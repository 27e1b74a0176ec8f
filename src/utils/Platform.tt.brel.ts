/*
 * Logs the player in to the game's service with codes from the host, and installs itself on the
 * shared Platform object when imported. The host gives the codes, then the user data if the player
 * allows it, and the service turns them into tokens. The login is held in memory in the clear,
 * while the store gets it with sealed tokens. recallLoginInfo has to be called separately, once
 * the host is set.
 */
import { asRecord, asText, fitted, parsed } from '../core/forms.ts';
import type { Reply } from '../engine/http.ts';
import { store } from '../engine/store.ts';
import { type Answers, answer } from '../host/answers.ts';
import { host, isByteDance, type UserInfo } from '../host/host.ts';
import { DeveloperService } from './DeveloperService.ts';
import { type LoginInfo, type LoginOptions, Platform } from './Platform.ts';

const LOGIN_INFO = 'Platform.DeveloperServiceLoginInfo';
const USER_INFO = 'Platform.UserInfo';

const say = (how: 'log' | 'warn' | 'error', words: string) => console[how](`【平台－头条（字节跳动）】　${words}`);

/**
 * Set only by a login in this run; a recalled login leaves it false, so loginDeveloperService
 * still asks the service.
 */
let loggedIn = false;
let loginInfo: LoginInfo | undefined;

/**
 * Memory is filled at once, the store only when the vault has sealed the tokens. On a host without
 * a vault nothing is written, and the login lasts for this run.
 */
function keepLoginInfo(info: LoginInfo) {
  loginInfo = info;
  host.vault?.seal([info.token, info.ttAccessToken], ([token, ttAccessToken]) =>
    store.setItem(LOGIN_INFO, JSON.stringify({ ...info, token, ttAccessToken })),
  );
}

/** What an earlier run kept: in memory soon after the start, unless this run has logged in by then. */
export function recallLoginInfo() {
  const kept = parsed(store.getItem(LOGIN_INFO));
  if (asText(kept?.token) && asText(kept.ttAccessToken))
    host.vault?.open([kept.token, kept.ttAccessToken], ([token, ttAccessToken]) => {
      // The vault may answer after a new login has finished, and the older tokens must not replace
      // the newer ones.
      loginInfo ??= { ...kept, token, ttAccessToken };
    });
}

/** Who it was the last time. What can't be read of that is left empty. */
function recallUserInfo() {
  const kept = asRecord(parsed(store.getItem(USER_INFO))?.userInfo);
  return kept && { userInfo: fitted({ nickName: '', avatarUrl: '' }, kept) };
}

const keepUserInfo = (userInfo: UserInfo) => store.setItem(USER_INFO, JSON.stringify({ userInfo }));

/** The login that the service's reply holds, or why there is none. */
function readReply({ status, text }: Reply): LoginInfo | { reason: string; errCode?: number } {
  if (status !== 200) return { reason: `no answer from the service (${status})` };
  let reply: any;
  try {
    reply = JSON.parse(text);
  } catch {
    return { reason: 'data cannot be parsed' };
  }
  const data = reply?.d;
  if (!data) return { reason: 'not return to the relevant data', errCode: reply?.c };
  const { gid, token, tt_access_token: ttAccessToken, tt_expires_in: ttATExpiresIn } = data;
  if (!gid || !asText(token) || !asText(ttAccessToken))
    return { reason: 'not return to the client expectations', errCode: reply.c };
  // Without a usable lifetime there is no end time either, and getDeveloperServiceLoginInfo then
  // treats the token as expired.
  if (!Number.isFinite(ttATExpiresIn)) return { gid, token, ttAccessToken };
  // A lifetime of 60 seconds ends 60,000 milliseconds from now.
  return { gid, token, ttAccessToken, ttATExpiresIn, ttATExpiresTimestamp: Date.now() + 1000 * ttATExpiresIn };
}

function enter(body: Record<string, unknown>, answers?: Answers<LoginInfo>) {
  DeveloperService.postXMLHttpRequest('api/auth/tt/login', body, reply => {
    const result = readReply(reply);
    if ('reason' in result) {
      say('warn', `登录开发者服务失败：${result.reason}`);
      // A code of 0 would look like success in a failure, so it becomes -1, as a missing one does.
      const failure = { errMsg: `loginDeveloperService:fail ${result.reason}`, errCode: result.errCode || -1 };
      return answer(answers, 'fail', failure);
    }
    say('log', '登录开发者服务成功');
    loggedIn = true;
    // The login is kept before the callback runs, so the callback can already read it from
    // Platform.
    keepLoginInfo(result);
    answer(answers, 'success', { errMsg: 'loginDeveloperService:ok', ...result });
  });
}

/**
 * The callbacks are answered only once the service has been asked. On another platform, when
 * already logged in, or when the host gives no codes, they hear nothing.
 */
function loginDeveloperService({ again = false, onGetDeveloperServiceLoginInfo }: LoginOptions = {}) {
  if (!isByteDance()) return say('error', '平台错误');
  if (loggedIn && !again) return;
  host.login(
    { force: true },
    {
      fail: () => say('error', '登录失败'),
      success({ code, anonymousCode }) {
        if (!code || !anonymousCode) return say('warn', '登录没有返回凭证，用户可能未登录');
        const codes = { code, anonymous_code: anonymousCode };
        host.getUserInfo(
          { withCredentials: true },
          {
            success({ userInfo, iv, encryptedData }) {
              // Stored before the service answers, so the player's name is known even if this
              // login fails.
              keepUserInfo(userInfo);
              enter({ ...codes, iv, encrypted_data: encryptedData }, onGetDeveloperServiceLoginInfo);
            },
            // The codes alone are enough to log in, so a refusal here only leaves out the
            // encrypted data.
            fail() {
              say('warn', '获取用户信息失败，登录将不带加密的用户数据');
              enter(codes, onGetDeveloperServiceLoginInfo);
            },
          },
        );
      },
    },
  );
}

/** The app's player, logged in to the game's own service. */
Object.assign(Platform, {
  isImplemented: () => true,
  loginDeveloperService,

  // Merely naming callbackUseCachePriority switches the other option on by default. With false, a
  // kept login is thus still used while its token lives; with neither option, a callback always
  // leads to a new login.
  getDeveloperServiceLoginInfo({
    callback,
    callbackUseCachePriority,
    callbackUseAvailableCachePriority = callbackUseCachePriority !== undefined,
  } = {}) {
    // Taken before any login starts, so the caller gets the earlier login, and the new one arrives
    // through the callback.
    const held = loginInfo;
    if (!callback) return held;
    const lives = callbackUseAvailableCachePriority && (held?.ttATExpiresTimestamp ?? 0) > Date.now();
    if (held && (callbackUseCachePriority || lives)) {
      if (callback.success) answer(callback, 'success', { errMsg: 'loginDeveloperService:ok', ...held });
    } else loginDeveloperService({ again: true, onGetDeveloperServiceLoginInfo: callback });
    return held;
  },

  // Returns what was stored last time; the host is asked only if there are answers to give. A
  // fresh result is stored first and then handed on, while the other callbacks go to the host
  // unchanged.
  getUserInfo(answers) {
    if (!isByteDance()) return;
    const known = recallUserInfo();
    if (answers)
      host.getUserInfo(
        { withCredentials: false },
        {
          ...answers,
          success(result) {
            keepUserInfo(result.userInfo);
            answers.success?.(result);
          },
        },
      );
    return known;
  },
} satisfies Partial<typeof Platform>);

// Later, as main.ts tells.
queueMicrotask(() => say('log', 'Platform模块接口已实现'));
