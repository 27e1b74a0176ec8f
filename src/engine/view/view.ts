import { runOn } from '../machine.ts';
import { stage } from '../scenes.ts';
import { listenToKeys } from './keys.ts';
import { runLoop } from './loop.ts';
import { browserMachine } from './machine.ts';
import { listenToPointers } from './pointers.ts';
import { Screen } from './screen.ts';

/** Shows the running scene on the page's canvas, and lets the player at it. */
export function openView(canvas: HTMLCanvasElement) {
  const screen = new Screen(canvas);
  const wake = runLoop(() => screen.paint());
  runOn(browserMachine(wake));
  listenToPointers(screen, wake);
  listenToKeys();
  new ResizeObserver(() => {
    screen.fit();
    screen.paint();
  }).observe(canvas);

  /** For the console, and for whoever tests the running page. */
  Object.assign(globalThis, {
    tolvarin: {
      get scene() {
        return stage();
      },
      screen,
    },
  });
}
