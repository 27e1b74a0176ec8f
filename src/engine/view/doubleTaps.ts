import { isDouble, NO_TAP, type Tap } from '../touches.ts';
import type { Screen } from './screen.ts';

/**
 * A tap may bring something over the game, like a video or a question of the host's, or send it away. The second half of a
 * double tap is meant for neither what has come nor what has come to light, and is lost.
 */
export function loseSecondHalves(screen: Screen) {
  let last: Tap & { inGame: boolean } = { ...NO_TAP, inGame: true };
  let isLost = false;
  const tapOf = (event: PointerEvent) => ({
    time: event.timeStamp / 1000,
    place: screen.pointAt(event),
    inGame: event.target === screen.canvas,
  });
  // A click without a finger comes from the keyboard.
  const keepIfLost = (event: UIEvent) =>
    isLost && (event.type !== 'click' || event.detail > 0) && event.stopPropagation();

  const land = (event: PointerEvent) => {
    const { time, place, inGame } = tapOf(event);
    isLost = inGame !== last.inGame && isDouble(last, place, time);
    keepIfLost(event);
  };
  const lift = (event: PointerEvent) => {
    if (!isLost) last = tapOf(event);
  };
  addEventListener('pointerdown', land, true);
  addEventListener('pointerup', lift, true);
  addEventListener('click', keepIfLost, true);
}
