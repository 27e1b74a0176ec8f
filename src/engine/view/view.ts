import { arrive } from '../arrivals.ts';
import { events } from '../events.ts';
import { runOn, type Sound } from '../machine.ts';
import { isFetching, nodeAt, openScene, stage } from '../scenes.ts';
import { EventOnline } from '../tryAgain.ts';
import { keyboard } from './keyboard.ts';
import { listenToKeys } from './keys.ts';
import { runLoop } from './loop.ts';
import { motionSense } from './motion.ts';
import { Opening } from './opening.ts';
import { picture } from './pictures.ts';
import { listenToPointers } from './pointers.ts';
import { textWidth } from './ruler.ts';
import { onUnfit, Screen } from './screen.ts';
import { speaker } from './sounds.ts';

/**
 * Shows the running scene on the page's canvas, and lets the player at it. `home` is the scene where he begins; `sound`
 * makes the sounds by their paths; `opened` is called when the first scene has been painted, and has got what it asked for
 * then: until that, it has the network to itself, unless something keeps everybody waiting.
 */
export function openView(
  canvas: HTMLCanvasElement,
  home: string,
  sound: (path: string) => Promise<Sound>,
  opened: () => void,
) {
  const screen = new Screen(canvas);
  const [effects, music] = [speaker('interactive'), speaker(0.2)];
  const opening = new Opening(home, () => screen.paint(), [opened, effects.prepare, music.prepare]);
  const loop = runLoop(opening.paint);
  runOn({
    picture,
    textWidth,
    sound,
    effects,
    music,
    write: keyboard(screen),
    senseMotion: motionSense(loop.wake),
    get isCalm() {
      return matchMedia('(prefers-reduced-motion: reduce)').matches;
    },
  });
  listenToPointers(screen, loop);
  canvas.addEventListener('pointerdown', opening.touch);
  listenToKeys();
  addEventListener('online', () => arrive(() => events.emit(EventOnline)));
  onUnfit(canvas, () => {
    screen.fit();
    opening.renew();
  });

  /** For the console, and for whoever tests the running page. */
  const tolvarin = {
    get scene() {
      return stage();
    },
    /** The scene, its panels and its pictures are there, as far as they can be had. */
    get isReady() {
      return opening.isOver && stage().children.length > 0 && !isFetching();
    },
    nodeAt,
    openScene,
    screen,
  };
  Object.assign(globalThis, { tolvarin });
  return tolvarin;
}
