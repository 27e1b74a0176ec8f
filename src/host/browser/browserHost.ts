import { extras } from 'virtual:late';
import { arrive } from '../../engine/arrivals.ts';
import { Emitter } from '../../engine/events.ts';
import type { Picture } from '../../engine/pictures.ts';
import { AREA } from '../../engine/scenes.ts';
import { addressOf } from '../../engine/textures.ts';
import { playArea } from '../../engine/view/playArea.ts';
import { accelerometer } from '../accelerometer.ts';
import { type Answers, answerWith, grant } from '../answers.ts';
import type { Host, Recorder, SystemInfo, Vault } from '../host.ts';
import { hearing } from '../recorderNews.ts';
import { sampleAdKit } from './adKit.ts';
import { openDialog } from './dialog.ts';
import { freshStart, lastPlace } from './freshStart.ts';
import type { Control } from './recorder.ts';
import { browserFiles, browserStore, names } from './storage.ts';
import { showToast } from './toast.ts';

const nothing = () => {};

const systemInfo = (): SystemInfo => ({
  appName: 'browser',
  appVersion: '1.0.0',
  libraryVersion: '2.1.0',
  platform: /android|iphone|ipad/i.exec(navigator.userAgent)?.[0].toLowerCase() ?? 'desktop',
  system: navigator.platform,
  brand: 'browser',
  model: 'browser',
  language: navigator.language,
  pixelRatio: devicePixelRatio,
  screenWidth: screen.width,
  screenHeight: screen.height,
  windowWidth: innerWidth,
  windowHeight: innerHeight,
  statusBarHeight: 0,
  fontSizeSetting: 16,
});

/** Browsers give secrets a safe place only on encrypted addresses and on this machine itself. */
function vault(): Vault | undefined {
  if (!globalThis.crypto?.subtle) return;
  const through =
    (way: 'seal' | 'open'): Vault[typeof way] =>
    (texts, done) =>
      void extras()
        .then(({ vault }) => vault[way](texts))
        .then(
          result => arrive(() => done(result)),
          () => console.warn(`[vault] ${way} 失败`),
        );
  return { seal: through('seal'), open: through('open') };
}

function recorder(canvas: HTMLCanvasElement): Partial<Recorder> | undefined {
  if (!globalThis.MediaRecorder) return;
  const news = new Emitter();
  let film: Control | undefined;
  const ask = (request: (film: Control) => void) =>
    void extras()
      .then(({ filmCanvas }) => {
        film ??= filmCanvas(canvas, news);
        request(film);
      })
      .catch(error => arrive(() => news.emit('error', error)));
  return {
    start: options => ask(film => film.start(options)),
    stop: () => ask(film => film.stop()),
    pause: () => ask(film => film.pause()),
    resume: () => ask(film => film.resume()),
    ...hearing(news),
  };
}

/** Nobody counts who likes a film that leaves from a page: all of them are this one of the sample ranking. */
const FILM = 'sample-7';

/** Milliseconds within which the sheet is there. */
const COMING = 5000;
/** When the sheet was asked for that is on its way or open. */
let asked = Number.NEGATIVE_INFINITY;

/**
 * The sheet takes a moment to come, and a second tap in that moment opens no second one. A later one does: some browsers'
 * sheets never tell that they were closed.
 */
function share<Details extends object>(
  answers: Answers<Details & { cancel?: boolean }>,
  details: Details,
  show: (sheet: Awaited<ReturnType<typeof extras>>) => Promise<boolean>,
) {
  if (performance.now() - asked < COMING) return;
  asked = performance.now();
  const outcome = extras()
    .then(show)
    .finally(() => {
      asked = Number.NEGATIVE_INFINITY;
    });
  answerWith(
    'shareAppMessage',
    answers,
    outcome.then(shared => (shared ? details : { ...details, cancel: true })),
  );
}

/** Plays the mini-game host on a page. What the hub does without is fetched when it is first asked for. */
export const browserHost = (canvas: HTMLCanvasElement): Host => ({
  kind: 'bytedance',
  launch: Object.fromEntries(new URLSearchParams(location.search)),
  systemInfo,

  onShow: listener =>
    document.addEventListener('visibilitychange', () => document.hidden || arrive(() => listener({}))),
  /** At once: a hidden page has no frames any more. */
  onHide: listener => document.addEventListener('visibilitychange', () => document.hidden && listener()),
  /** A page can't close itself: the game begins anew. */
  exit: () => location.reload(),
  freshStart,
  lastPlace,

  login: (_options, answers) => {
    const code = () => Math.random().toString(36).slice(2);
    grant('login', answers, { code: code(), anonymousCode: code() });
  },
  getUserInfo: (_options, answers) =>
    answerWith(
      'getUserInfo',
      answers,
      extras().then(({ pictures }) => ({
        userInfo: { nickName: '玩家', avatarUrl: addressOf(pictures.avatar as Picture) },
      })),
    ),

  toast: showToast,
  dialog: (dialog, answers) => answerWith('showModal', answers, openDialog(dialog)),
  vibrate: how => void navigator.vibrate?.(how === 'long' ? 400 : 15),

  share: ({ title, imageUrl = '' }, answers) => share(answers, {}, sheet => sheet.shareWords(title, imageUrl)),
  shareVideo: ({ videoPath, videoTopics }, answers) =>
    share(answers, { videoId: FILM }, sheet =>
      sheet.shareFilm(videoTopics.map(topic => `#${topic}`).join(' '), videoPath),
    ),
  /** A page has no menu of the host's. */
  shareMenu: nothing,
  snapshot({ x, y, width, height }, size = { width, height }) {
    const { scale, left, top } = playArea(canvas);
    const picture = Object.assign(document.createElement('canvas'), size);
    const part = [left + x * scale, top + (AREA.height - y - height) * scale, width * scale, height * scale] as const;
    picture.getContext('2d')!.drawImage(canvas, ...part, 0, 0, size.width, size.height);
    return picture.toDataURL('image/jpeg', 0.85);
  },

  store: browserStore,
  files: browserFiles,
  wholeAddress: address => new URL(address, document.baseURI).href,
  vault: vault(),
  storageInfo: answers => grant('getStorageInfo', answers, { keys: names() }),
  recorder: recorder(canvas),
  accelerometer,

  checkTexts: (texts, answers) =>
    answerWith(
      'checkTexts',
      answers,
      extras().then(({ isHarmless }) => ({ securities: texts.map(isHarmless) })),
    ),
  loadPackage: (_name, answers) => grant('loadSubpackage', answers, {}),

  /** Always at hand, and never shown: the kit plays the videos. */
  createVideoAd: () => ({ load: answers => grant('load', answers, {}), onLoad: nothing, onError: nothing }),
  adKit: sampleAdKit,
});
