import { arrive } from '../engine/arrivals.ts';
import { Emitter } from '../engine/events.ts';
import { memoryStore } from '../engine/store.ts';
import { accelerometer } from './accelerometer.ts';
import { grant, refuse } from './answers.ts';
import type { AdKit, Files, Host, Recorder, Vault } from './host.ts';
import { hearing } from './recorderNews.ts';

const nothing = () => {};

/** Sells videos that are watched to the end at once, are left early, or are not to be had. */
export const quietAdKit = (video: 'watched' | 'left early' | 'none ready' = 'watched'): AdKit => ({
  initAd: nothing,
  getVideoFlag: () => video !== 'none ready',
  showVideo: done => {
    if (video !== 'none ready') arrive(() => done(video === 'watched'));
  },
  getIntersFlag: () => false,
  showInters: nothing,
  showBanner: nothing,
  hideBanner: nothing,
  reportAnalytics: nothing,
});

/** A video that only comes, and is watched to its end, when it is told to. */
export function lateVideo() {
  let end: Parameters<AdKit['showVideo']>[0] = nothing;
  const adKit: AdKit = { ...quietAdKit(), showVideo: done => (end = done) };
  return { adKit, come: () => arrive(() => end(true)) };
}

export function quietFiles(texts: Record<string, string> = {}): Files {
  const files = new Map(Object.entries(texts));
  return {
    userFolder: 'ttfile://user',
    exists: path => files.has(path),
    read: path => files.get(path),
    write(path, text, answers) {
      files.set(path, text);
      grant('writeFile', answers, {});
    },
    download: (_url, answers) => refuse('downloadFile', answers, 'no network'),
    save(temporary, path, answers) {
      files.set(path, temporary);
      grant('saveFile', answers, {});
    },
  };
}

const SEAL = 'sealed:';
const quietVault: Vault = {
  seal: (secrets, done) => arrive(() => done(secrets.map(secret => SEAL + btoa(secret)))),
  open: (sealed, done) =>
    arrive(() => done(sealed.map(text => (text.startsWith(SEAL) ? atob(text.slice(SEAL.length)) : text)))),
};

/** Films nothing, but says everything that a recorder says. */
export function quietRecorder(): Recorder {
  const news = new Emitter();
  const tell = (event: string, data?: unknown) => arrive(() => news.emit(event, data));
  return {
    start: () => tell('start'),
    stop: () => tell('stop', { videoPath: 'film.mp4' }),
    pause: () => tell('pause'),
    resume: () => tell('resume'),
    ...hearing(news),
    onInterruptionBegin: nothing,
    onInterruptionEnd: nothing,
  };
}

/**
 * A host that agrees to everything and shows nothing: for tests, and until there is another one.
 * Any answer can be provoked by giving that part of the host: `quietHost({ login: … })`.
 */
export const quietHost = (parts: Partial<Host> = {}): Host => ({
  kind: 'bytedance',
  launch: {},
  systemInfo: () => ({
    appName: 'quiet',
    appVersion: '1.0.0',
    libraryVersion: '2.1.0',
    platform: 'test',
    system: 'test 1',
    brand: 'test',
    model: 'test',
    language: 'zh-CN',
    pixelRatio: 2,
    screenWidth: 640,
    screenHeight: 1136,
    windowWidth: 640,
    windowHeight: 1136,
    statusBarHeight: 0,
    fontSizeSetting: 16,
  }),
  onShow: nothing,
  onHide: nothing,
  exit: nothing,
  freshStart: answer => arrive(() => answer()),
  lastPlace: () => '',
  login: (_options, answers) => grant('login', answers, { code: 'code', anonymousCode: 'anonymous code' }),
  getUserInfo: (_options, answers) =>
    grant('getUserInfo', answers, { userInfo: { nickName: '玩家', avatarUrl: '' }, iv: 'iv', encryptedData: 'data' }),
  toast: nothing,
  dialog: (_dialog, answers) => grant('showModal', answers, { confirm: true }),
  vibrate: nothing,
  share: (_message, answers) => grant('shareAppMessage', answers, {}),
  shareVideo: (_video, answers) => grant('shareAppMessage', answers, { videoId: 'video' }),
  shareMenu: nothing,
  snapshot: () => 'snapshot.png',
  store: memoryStore(),
  files: quietFiles(),
  wholeAddress: address => new URL(address, 'https://quiet.test/').href,
  vault: quietVault,
  storageInfo: answers => grant('getStorageInfo', answers, { keys: [] }),
  recorder: quietRecorder(),
  accelerometer,
  checkTexts: (texts, answers) => grant('checkTexts', answers, { securities: texts.map(() => true) }),
  loadPackage: (_name, answers) => grant('loadSubpackage', answers, {}),
  adKit: quietAdKit(),
  ...parts,
});
