import { arrive } from '../../engine/arrivals.ts';
import type { Emitter } from '../../engine/events.ts';
import { AREA } from '../../engine/scenes.ts';
import { playArea } from '../../engine/view/playArea.ts';
import type { Recorder } from '../host.ts';

type Options = Parameters<Recorder['start']>[0];
export type Control = Pick<Recorder, 'start' | 'stop' | 'pause' | 'resume'>;

/** The play area, small enough to encode on a phone while the game runs. */
const FILM = { width: 360, height: 640 };
const BITS_PER_SECOND = 1_000_000;
/** Milliseconds between two pictures: of a game that moves, and of one at rest. */
const MOVING = 1000 / 30;
const RESTING = 1000;
/** Until the last picture has reached the film. */
const SETTLING = 60;

/** Phones' apps take the first; what a browser can't write it skips. */
const FORMATS = ['video/mp4;codecs=avc1.42E01F', 'video/mp4', 'video/webm;codecs=vp8', 'video/webm'];

/** Copies the play area from the middle of the game's canvas. */
function camera(canvas: HTMLCanvasElement) {
  const film = Object.assign(document.createElement('canvas'), FILM);
  const context = film.getContext('2d')!;
  let last = 0;
  let beat: ReturnType<typeof setInterval> | undefined;

  function take() {
    last = performance.now();
    const { scale, left, top } = playArea(canvas);
    context.drawImage(canvas, left, top, AREA.width * scale, AREA.height * scale, 0, 0, FILM.width, FILM.height);
  }
  const unless = (pause: number) => () => {
    if (performance.now() - last >= pause - 1) take();
  };
  const follow = unless(MOVING);

  return {
    stream: film.captureStream(),
    run() {
      take();
      canvas.addEventListener('painted', follow);
      beat = setInterval(unless(RESTING), RESTING);
    },
    /** The last picture is taken now: a film ends with it. */
    rest() {
      canvas.removeEventListener('painted', follow);
      clearInterval(beat);
      take();
    },
  };
}

/** Films the game's canvas; a hidden page pauses the film. */
export function filmCanvas(canvas: HTMLCanvasElement, news: Emitter): Control {
  const tell = (event: string, data?: unknown) => arrive(() => news.emit(event, data));
  let film: MediaRecorder | undefined;
  let stop = () => {};
  /** The film has been stopped, and is on its way. */
  let isEnding = false;
  /** What was asked for meanwhile. */
  let next: Options | undefined;
  let lastPath = '';

  const pause = () => film?.state === 'recording' && film.pause();
  const resume = () => film?.state === 'paused' && film.resume();
  document.addEventListener('visibilitychange', () => (document.hidden ? pause() : resume()));

  function start(options: Options) {
    if (isEnding) next = options;
    if (film) return;
    const { stream, run, rest } = camera(canvas);
    const mimeType = FORMATS.find(format => MediaRecorder.isTypeSupported(format));
    const parts: Blob[] = [];
    const running = new MediaRecorder(stream, { mimeType, videoBitsPerSecond: BITS_PER_SECOND });
    // A browser may refuse to: then there is no film, and the next one can begin.
    running.start();
    film = running;
    stop = () => {
      stop = () => {};
      isEnding = true;
      clearInterval(clock);
      rest();
      setTimeout(() => running.state !== 'inactive' && running.stop(), SETTLING);
    };
    // Only what was filmed uses up the film.
    let left = options.duration ?? 120;
    const clock = setInterval(() => running.state === 'recording' && --left <= 0 && stop(), 1000);

    running.ondataavailable = ({ data }) => parts.push(data);
    running.onstart = () => tell('start');
    // At once: a hidden page has no frames any more.
    running.onpause = () => news.emit('pause');
    running.onresume = () => tell('resume');
    running.onerror = event => tell('error', event);
    running.onstop = () => {
      // It may have ended by itself.
      stop();
      URL.revokeObjectURL(lastPath);
      const content = new Blob(parts, { type: running.mimeType });
      // Some phones' browsers film nothing, and say nothing of it.
      lastPath = content.size ? URL.createObjectURL(content) : '';
      film = undefined;
      isEnding = false;
      tell('stop', { videoPath: lastPath });
      const wanted = next;
      next = undefined;
      if (wanted) start(wanted);
    };
    run();
  }
  return {
    start,
    stop() {
      next = undefined;
      stop();
    },
    pause,
    resume,
  };
}
