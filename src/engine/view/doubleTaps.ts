import { Impatience, NO_TAP, SEEING } from '../impatience.ts';
import { timeOf } from './fingers.ts';
import type { Screen } from './screen.ts';

/**
 * A tap may bring something over the game, like a video or a question of the host's, or send it away. Who goes on tapping
 * there means neither what has come nor what has come to light: these taps are lost.
 */
export function loseImpatientTaps(screen: Screen) {
  let last = NO_TAP;
  let impatience = new Impatience(last);
  let meant: EventTarget | null = screen.canvas;
  let landed: EventTarget | null = null;
  let isLost = false;

  const tapOf = (event: PointerEvent) => ({ time: timeOf(event) / 1000, place: screen.pointAt(event) });

  const land = (event: PointerEvent) => {
    const { place, time } = tapOf(event);
    landed = event.target;
    isLost = event.target !== meant && impatience.takes(place, time);
    if (isLost) event.stopPropagation();
  };
  const lift = (event: PointerEvent) => {
    if (isLost) return;
    last = tapOf(event);
    impatience = new Impatience(last);
    meant = event.target;
  };
  /**
   * One without a finger comes from the keyboard. A finger's own click follows when it has been lifted, and hits whatever
   * lies there by then: what the tap has brought doesn't mean it either.
   */
  const click = (event: MouseEvent) => {
    const isMeant = !isLost && (event.target as Node).contains(landed as Node);
    if (event.detail > 0 && !isMeant) event.stopPropagation();
  };

  addEventListener('pointerdown', land, true);
  addEventListener('pointerup', lift, true);
  addEventListener('click', click, true);
  // What lies over the game stands beside its canvas.
  new MutationObserver(() => {
    impatience = new Impatience({ ...last, time: performance.now() / 1000 + SEEING.card });
  }).observe(document.body, { childList: true });
}
