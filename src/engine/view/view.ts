import { arrive } from '../arrivals.ts';
import { later } from '../later.ts';
import { type Clip, runOn } from '../machine.ts';
import { isFetching, nodeAt, openScene, stage } from '../scenes.ts';
import { findLostPictures, textures } from '../textures.ts';
import { keyboard } from './keyboard.ts';
import { listenToKeys } from './keys.ts';
import { runLoop } from './loop.ts';
import { motionSense } from './motion.ts';
import { picture } from './pictures.ts';
import { listenToPointers } from './pointers.ts';
import { textWidth } from './ruler.ts';
import { Screen } from './screen.ts';
import { speaker } from './sounds.ts';

/** Milliseconds after which the player is shown what has come so far. */
const PATIENCE = 2000;
/** Milliseconds in which what else stands on the first scene is to come, so that it is painted at once as well. */
const MOMENT = 1000;
/** Seconds from one look to the next whether the first scene has all that it goes on to ask for. */
const LOOK = 0.15;

/**
 * Shows the running scene on the page's canvas, and lets the player at it. `sound` makes the clips by their paths;
 * `opened` is called when the first scene has been painted, and has got what it asked for then: until that, it has the
 * network to itself, unless something keeps everybody waiting.
 */
export function openView(canvas: HTMLCanvasElement, sound: (path: string) => Promise<Clip>, opened: () => void) {
  const screen = new Screen(canvas);
  const [effects, music] = [speaker('interactive'), speaker(0.2)];
  let isOpening = true;
  let isSettled = false;
  let patience = PATIENCE;
  function paint() {
    const isThere = stage().children.length > 0;
    const isWhole = isThere && !textures.isBusy;
    // To paint the scene anew for each of its first pictures would keep them from coming.
    if (!isWhole && performance.now() < patience) return;
    screen.paint();
    if (!isOpening || !isThere) return;
    isOpening = false;
    patience = performance.now() + MOMENT;
    later(LOOK, () => settle(performance.now() + PATIENCE));
  }
  /** What can wait does so: requests would take turns with the first pictures, and to find a loudspeaker holds up the page. */
  function settle(latest: number) {
    if (isFetching() && performance.now() < latest) return later(LOOK, () => settle(latest));
    for (const next of [opened, effects.prepare, music.prepare, () => (isSettled = true)]) arrive(next);
  }
  const loop = runLoop(paint);
  runOn({
    picture,
    textWidth,
    sound,
    effects,
    music,
    write: keyboard(screen),
    senseMotion: motionSense(loop.wake),
  });
  listenToPointers(screen, loop);
  // Whoever touches the first scene is answered, whatever else is still to come.
  canvas.addEventListener('pointerdown', () => {
    if (!isOpening) patience = 0;
  });
  listenToKeys();
  addEventListener('online', findLostPictures);
  new ResizeObserver(() => {
    screen.fit();
    paint();
  }).observe(canvas);

  /** For the console, and for whoever tests the running page. */
  const tolvarin = {
    get scene() {
      return stage();
    },
    /** The scene, its panels and its pictures are there, as far as they can be had. */
    get isReady() {
      return isSettled && stage().children.length > 0 && !isFetching();
    },
    nodeAt,
    openScene,
    screen,
  };
  Object.assign(globalThis, { tolvarin });
  return tolvarin;
}
