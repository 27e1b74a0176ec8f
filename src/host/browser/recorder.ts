import { arrive } from '../../engine/arrivals.ts';
import type { Emitter } from '../../engine/events.ts';
import type { Recorder } from '../host.ts';

/** The play area, small enough to encode on a phone while the game runs. */
const FILM = { width: 360, height: 640 };
const BITS_PER_SECOND = 1_000_000;
/** Milliseconds between two pictures: of a game that moves, and of one at rest. */
const MOVING = 1000 / 30;
const RESTING = 250;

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
    const scale = Math.min(canvas.width / FILM.width, canvas.height / FILM.height);
    const [width, height] = [FILM.width * scale, FILM.height * scale];
    const [x, y] = [(canvas.width - width) / 2, (canvas.height - height) / 2];
    context.drawImage(canvas, x, y, width, height, 0, 0, FILM.width, FILM.height);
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
    rest() {
      canvas.removeEventListener('painted', follow);
      clearInterval(beat);
    },
  };
}

/** Films the game's canvas; a hidden page pauses the film. */
export function filmCanvas(
  canvas: HTMLCanvasElement,
  news: Emitter,
): Pick<Recorder, 'start' | 'stop' | 'pause' | 'resume'> {
  const tell = (event: string, data?: unknown) => arrive(() => news.emit(event, data));
  let film: MediaRecorder | undefined;
  let lastPath = '';

  function start({ duration = 120 }: Parameters<Recorder['start']>[0]) {
    if (film) return;
    const { stream, run, rest } = camera(canvas);
    const mimeType = FORMATS.find(format => MediaRecorder.isTypeSupported(format));
    const parts: Blob[] = [];
    film = new MediaRecorder(stream, { mimeType, videoBitsPerSecond: BITS_PER_SECOND });
    const end = setTimeout(() => film?.stop(), duration * 1000);
    const follow = () => (document.hidden ? film?.pause() : film?.resume());
    document.addEventListener('visibilitychange', follow);

    film.ondataavailable = ({ data }) => parts.push(data);
    film.onstart = () => tell('start');
    film.onpause = () => tell('pause');
    film.onresume = () => tell('resume');
    film.onerror = event => tell('error', event);
    film.onstop = () => {
      rest();
      clearTimeout(end);
      document.removeEventListener('visibilitychange', follow);
      URL.revokeObjectURL(lastPath);
      lastPath = URL.createObjectURL(new Blob(parts, { type: film!.mimeType }));
      film = undefined;
      tell('stop', { videoPath: lastPath });
    };
    film.start();
    run();
  }
  return { start, stop: () => film?.stop(), pause: () => film?.pause(), resume: () => film?.resume() };
}
