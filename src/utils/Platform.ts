import type { Answers } from '../host/answers.ts';
import type { UserInfo } from '../host/host.ts';

export interface LoginInfo {
  gid: string;
  token: string;
  ttAccessToken: string;
  /** Seconds that the access token lives, and when it ends, in milliseconds since 1970. */
  ttATExpiresIn?: number;
  ttATExpiresTimestamp?: number;
}

export interface LoginOptions {
  /** Also when the player is logged in already. */
  again?: boolean;
  onGetDeveloperServiceLoginInfo?: Answers<LoginInfo>;
}

interface CachedLoginOptions {
  callback?: Answers<LoginInfo>;
  /** The login of an earlier run will do, however old. */
  callbackUseCachePriority?: boolean;
  /** It will do while its access token lives. */
  callbackUseAvailableCachePriority?: boolean;
}

/** The player's account with the app around the game. What it can do is added by the adapter for that app. */
export const Platform = {
  isImplemented: () => false,
  loginDeveloperService(_options?: LoginOptions) {},
  getDeveloperServiceLoginInfo: (_options?: CachedLoginOptions): LoginInfo | undefined => undefined,
  getUserInfo: (_answers?: Answers<{ userInfo: UserInfo }>): { userInfo: UserInfo } | undefined => undefined,
};
