import { Emitter } from '../engine/events.ts';
import { later } from '../engine/later.ts';
import { host, isByteDance, type Recorder } from '../host/host.ts';

type Event = 'onStart' | 'onPause' | 'onResume' | 'onStop' | 'onError';
type Options = Parameters<Recorder['start']>[0];

/** Milliseconds: a film must be longer than this to be shared. */
const SHORTEST = 4000;

const say = (how: 'log' | 'warn' | 'error', ...words: unknown[]) =>
  console[how]('【录屏管理器－头条（字节跳动）】　', ...words);

let running = false;
/** When the stretch that is being filmed began; nothing in a pause. */
let since: number | undefined;
/** Milliseconds filmed before it. */
let filmed = 0;
let lastLength = 0;
let lastPath: string | undefined;
/** Each tab has films of its own: so the store, which all of them share, doesn't know. */
let isLastShared = false;
/** A film that is to begin when the running one has ended, unless somebody starts or stops one before. */
let next: { delay: number; options?: Options } | undefined;

const listeners = new Emitter();

function closeStretch() {
  if (since !== undefined) filmed += performance.now() - since;
  since = undefined;
}

/** What each event of the recorder changes here, before anybody else hears of it; gives what they hear. */
const book: Record<Event, (data: any) => unknown> = {
  onStart(data) {
    filmed = 0;
    since = performance.now();
    running = true;
    return data;
  },
  onPause() {
    const firstTime = since !== undefined;
    if (!firstTime) say('warn', '录屏已暂停');
    closeStretch();
    return { firstTime };
  },
  onResume() {
    const firstTime = since === undefined;
    if (firstTime) since = performance.now();
    else say('warn', '录屏已继续');
    return { firstTime };
  },
  onStop(data) {
    lastPath = data.videoPath;
    isLastShared = false;
    closeStretch();
    // What has no file is no film.
    lastLength = lastPath ? filmed : 0;
    filmed = 0;
    running = false;
    return data;
  },
  onError: error => error,
};

let followed: Partial<Recorder> | undefined;

/** The host's recorder. Whatever it says is booked first, once, and then told to those who listen. */
function getInstance() {
  const { recorder } = host;
  if (recorder && recorder !== followed) {
    followed = recorder;
    for (const event of Object.keys(book) as Event[]) recorder[event]?.(data => hearOf(event, data));
  }
  return recorder;
}

function hearOf(event: Event, data: unknown) {
  say(event === 'onError' ? 'error' : 'log', event, new Date().toLocaleString(), data);
  listeners.emit(event, book[event](data));
  if (event === 'onStop' && next) later(next.delay, () => next && VideoRecorderManager.start(next.options));
}

function ask<Name extends keyof Recorder>(name: Name, ...what: Parameters<Recorder[Name]>) {
  const recorder = getInstance();
  if (!recorder) say('log', '此平台不支持录屏功能');
  else if (!recorder[name]) say('log', `此平台录屏功能不支持方法${name}`);
  else (recorder[name] as (...what: unknown[]) => void)(...what);
}

/** Gives what ends the listening. */
const hear = (event: Event) => (listener: (data: any) => void) => listeners.on(event, listener);

/** Films the game, and knows how long the last film really is and whether it has been shared. */
export const VideoRecorderManager = {
  getInstance,

  start(options?: Options) {
    next = undefined;
    if (running) say('warn', '录屏已开始，不要重复调用start');
    ask('start', { duration: 120, ...options });
  },
  stop() {
    next = undefined;
    if (!running) say('warn', '录屏未开始或已结束，不应调用stop');
    ask('stop');
  },
  pause() {
    if (!running) say('warn', '录屏未开始或已结束，不应调用pause');
    if (since === undefined) say('warn', '录屏已暂停，不要重复调用pause');
    ask('pause');
  },
  resume() {
    if (!running) say('warn', '录屏未开始或已结束，不应调用resume');
    if (since !== undefined) say('warn', '录屏已继续，不要重复调用resume');
    ask('resume');
  },
  /** Ends the running film, if there is one, and begins another. */
  restart(delay = 0, options?: Options) {
    if (!running) return VideoRecorderManager.start(options);
    VideoRecorderManager.stop();
    next = { delay: delay || 0.001, options };
  },

  onStart: hear('onStart'),
  onPause: hear('onPause'),
  onResume: hear('onResume'),
  onStop: hear('onStop'),
  onError: hear('onError'),
  onInterruptionBegin: (listener: () => void) => ask('onInterruptionBegin', listener),
  onInterruptionEnd: (listener: () => void) => ask('onInterruptionEnd', listener),

  getLastVideoPath: () => lastPath,
  getLastVideoTimeLength: () => lastLength,
  getMinShareTimeLengthLimit: () => (isByteDance() ? SHORTEST : Number.POSITIVE_INFINITY),
  canShareLastVideo: () => lastLength > VideoRecorderManager.getMinShareTimeLengthLimit(),
  sharedLastVideo() {
    isLastShared = true;
  },
  isLastVideoShared: () => isLastShared,
  isOnRunning: () => running,
  isOnRecording: () => since !== undefined,
};
