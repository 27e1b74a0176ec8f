import { currentStartLevelOrder } from '../core/chapters.ts';
import { arrive } from '../engine/arrivals.ts';
import { isCovered } from '../engine/frame.ts';
import { frontPanel } from '../engine/panel.ts';
import { comingScene, sceneName, stage } from '../engine/scenes.ts';
import { host } from '../host/host.ts';

/** A short notice that goes away by itself. */
export const Toast = {
  show(text: string, seconds = 2) {
    host.toast(text, seconds);
  },
};

/** Seconds in which nobody wonders whether his tap was heard. */
const MOMENT = 3;

/** The player has asked for something. If he still waits for it after a moment, he hears that it takes longer. */
export function excuseDelay(isAwaited: () => boolean) {
  const excuse = () => isAwaited() && Toast.show('网络有点慢，再等一下');
  // A video or a question that lies over the game by then has come, also where nobody tells of its end.
  setTimeout(() => isCovered() || arrive(excuse), MOMENT * 1000);
}

/** The player has asked for something that can't be had. */
export function regret(fault?: Error) {
  console.error('[game]', fault);
  Toast.show('没能打开，请再试一次');
}

/** Tells later whether the player still waits here: he may have gone on, if only into a panel or to a result. */
export function waitHere() {
  const [scene, panel] = [stage(), frontPanel()];
  return () => stage() === scene && frontPanel() === panel && !comingScene();
}

/** The same, unless it comes with a fresh start, in its chapter. Whoever has gone on until then is left in peace. */
export function sorry(fault?: Error, chapter = currentStartLevelOrder, otherwise = regret) {
  const isWaiting = waitHere();
  const place = `${comingScene() || sceneName()} ${chapter}`;
  host.freshStart(begin => {
    if (!begin) otherwise(fault);
    else if (isWaiting()) begin(place);
  });
}
