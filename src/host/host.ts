import type { Box } from '../engine/geometry.ts';
import type { KeyValueStore } from '../engine/store.ts';
import type { Answers } from './answers.ts';
import { quietHost } from './quiet.ts';

export type { Answers, Result } from './answers.ts';

/** The app around the game; 'native' is a shell of our own, without a mini-game host. */
export type HostKind = 'bytedance' | 'wechat' | 'qq' | 'oppo' | 'kwai' | 'native';

export interface SystemInfo {
  appName: string;
  appVersion: string;
  /** Of the host's own interface: "2.1.0". */
  libraryVersion: string;
  platform: string;
  system: string;
  brand: string;
  model: string;
  language: string;
  pixelRatio: number;
  screenWidth: number;
  screenHeight: number;
  windowWidth: number;
  windowHeight: number;
  statusBarHeight: number;
  fontSizeSetting: number;
}

/** How the game was opened, or brought to the front again: the place in the app, and whatever else it tells. */
export interface Launch {
  scene?: string | number;
  [detail: string]: unknown;
}

export interface UserInfo {
  nickName: string;
  avatarUrl: string;
}

export interface Dialog {
  title?: string;
  content: string;
  confirm?: string;
  /** Without it there is only the one button. */
  cancel?: string;
}

export interface ShareMessage {
  title: string;
  /** An address, a file of the host's, or a picture that `snapshot` took. */
  imageUrl?: string;
  videoTopics?: string[];
}

interface ShareVideo {
  videoPath: string;
  videoTopics: string[];
  withVideoId: boolean;
  cutTemplateId?: string;
}

export interface Files {
  /** The folder that is the game's own, without a closing slash. */
  readonly userFolder: string;
  exists(path: string): boolean;
  /** Nothing when there is no such file. */
  read(path: string): string | undefined;
  /** Makes the folders on the way, and replaces what was there. */
  write(path: string, text: string, answers?: Answers): void;
  /** Fetches a file to a temporary place … */
  download(url: string, answers: Answers<{ tempFilePath: string }>): void;
  /** … from which it can be moved to one that stays. */
  save(tempFilePath: string, path: string, answers?: Answers): void;
  /** Where others find one of them: for hosts whose files only they can read. */
  addressOf?(path: string): string;
}

export interface Vault {
  seal(secrets: string[], done: (sealed: string[]) => void): void;
  /** Gives back what was never sealed as it is. Not called back when the seal is another's. */
  open(sealed: string[], done: (secrets: string[]) => void): void;
}

export interface Recorder {
  /** `duration`: seconds after which the recording stops by itself. */
  start(options: { duration?: number }): void;
  stop(): void;
  pause(): void;
  resume(): void;
  onStart(listener: (data: unknown) => void): void;
  onPause(listener: (data: unknown) => void): void;
  onResume(listener: (data: unknown) => void): void;
  /** The path is empty when nothing has come of the film. */
  onStop(listener: (data: { videoPath: string }) => void): void;
  onError(listener: (error: unknown) => void): void;
  onInterruptionBegin(listener: () => void): void;
  onInterruptionEnd(listener: () => void): void;
}

export interface BannerAd {
  style: { left: number; top: number; width: number };
  show(): void;
  hide(): void;
  destroy(): void;
  onResize(listener: (size: { width: number; height: number }) => void): void;
  onLoad(listener: () => void): void;
  onError(listener: (error: unknown) => void): void;
}

export interface VideoAd {
  load(answers?: Answers): void;
  onLoad(listener: () => void): void;
  onError(listener: (error: unknown) => void): void;
}

export interface InterstitialAd {
  load(): void;
  show(answers?: Answers): void;
  destroy(): void;
  onLoad(listener: () => void): void;
  onClose(listener: () => void): void;
  onError(listener: (error: unknown) => void): void;
  offError(listener: (error: unknown) => void): void;
}

/** The ad seller beside the host, reached as `OlbricAd`. */
export interface AdKit {
  initAd(): void;
  getVideoFlag(): boolean;
  /** Calls back once: true when the video was watched to its end, 'none ready' when there was none to watch after all. */
  showVideo(done: (earned: boolean | 'none ready') => void): void;
  getIntersFlag(): boolean;
  showInters(): void;
  showBanner(): void;
  hideBanner(): void;
  reportAnalytics(eventId: string, extra: Record<string, unknown>): void;
}

/**
 * The app around the game, as the game sees it. What a host may lack is optional. Every answer comes
 * through `arrive`: on the game's own time, never in the middle of a frame.
 */
export interface Host {
  readonly kind: HostKind;
  readonly launch: Launch;
  systemInfo(): SystemInfo;

  onShow(listener: (launch: Launch) => void): void;
  onHide(listener: () => void): void;
  /** Leaves the game. */
  exit(): void;
  /**
   * Something of the game can't be had. Gives what begins it anew at a place, in its newest version: nothing if that can't
   * help, as without a network, or was done just before. `peace`: so many milliseconds have to have passed since.
   */
  freshStart(answer: (begin?: (place: string) => void) => void, peace?: number): void;
  /** The place at which it was begun anew, told once; nothing when the player has opened it. */
  lastPlace(): string;

  login(options: { force: boolean }, answers: Answers<{ code?: string; anonymousCode?: string }>): void;
  getUserInfo(
    options: { withCredentials: boolean },
    answers: Answers<{ userInfo: UserInfo; iv?: string; encryptedData?: string }>,
  ): void;
  /** Whether the player follows the game's account, and the account's page: only in some apps. */
  checkFollowState?(answers: Answers<{ hasFollowed: boolean }>): void;
  openAccountPage?(answers: Answers<{ hasFollowed: boolean }>): void;

  toast(text: string, seconds: number): void;
  dialog(dialog: Dialog, answers?: Answers<{ confirm: boolean }>): void;
  vibrate(how: 'long' | 'short'): void;

  /** A player who thinks better of it gives a success with the mark `cancel`. */
  share?(message: ShareMessage, answers: Answers<{ cancel?: boolean }>): void;
  shareVideo(video: ShareVideo, answers: Answers<{ cancel?: boolean; videoId?: string }>): void;
  /** Offers sharing in the host's own menu; the message is made when the player uses it. */
  shareMenu(message: () => ShareMessage): void;
  /** A picture of a part of the world, taken at once; gives its temporary file. */
  snapshot(part: Box, size?: { width: number; height: number }): string;

  /** What the player has reached, and all else that the game remembers. */
  readonly store: KeyValueStore;
  readonly files: Files;
  /** Where others find what the game knows by its address beside the page. */
  wholeAddress(address: string): string;
  /** Makes texts unreadable anywhere but on this device. Without it, secrets live as long as the run. */
  readonly vault?: Vault;
  storageInfo(answers: Answers<{ keys: string[] }>): void;
  readonly recorder?: Partial<Recorder>;
  /** Raw readings in units of gravity; z has the opposite sign of the engine's. */
  readonly accelerometer: {
    start(listener: (reading: { x: number; y: number; z: number }) => void): void;
    stop(): void;
  };

  /** One flag a text, true where nobody could take offence. */
  checkTexts(texts: string[], answers: Answers<{ securities: boolean[] }>): void;
  loadPackage(name: string, answers: Answers): void;
  reportAnalytics?(event: string, data: Record<string, unknown>): void;

  createBannerAd?(options: { adUnitId: string; style: BannerAd['style'] }): BannerAd;
  createVideoAd?(options: { adUnitId: string }): VideoAd;
  createInterstitialAd?(options: { adUnitId: string }): InterstitialAd | undefined;
  readonly adKit: AdKit;
}

/** The one host of the run. `useHost` gives it; until then, tests and tools have a quiet one. */
export let host: Host;
if (import.meta.env.MODE !== 'production') host = quietHost();

export function useHost(other: Host) {
  host = other;
}

export const isByteDance = () => host.kind === 'bytedance';
/** The one of its apps in which the game has an account. */
export const isInDouyin = () => isByteDance() && host.systemInfo().appName === 'Douyin';
/** The WeChat form of interface, which several apps share. */
export const isWeChatForm = () => ['bytedance', 'wechat', 'qq'].includes(host.kind);
