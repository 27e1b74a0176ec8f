import { hide, sequence, wait } from '../../engine/actions.ts';
import type { Node } from '../../engine/node.ts';
import { stage } from '../../engine/scenes.ts';
import { LANDING } from '../../engine/touches.ts';
import type { Level } from '../Level.ts';
import { theLevel } from './acts.ts';
import { pictureOf, showPicture } from './display.ts';
import { restingPlace } from './home.ts';

/** It is seen for some seconds, and in nobody's way: `showFor(1.5, this.bubble)`. */
export function showFor(seconds: number, thing: Node) {
  if (theLevel().gameOver) return;
  thing.stop();
  thing.active = true;
  thing.run(sequence(wait(seconds), hide()));
}

/** Gives what makes the node again as it is now. */
function remember(node: Node) {
  const { rotation, scaleX, scaleY, opacity, active } = node;
  const position = restingPlace(node);
  const picture = pictureOf(node);
  return () => {
    node.stop();
    Object.assign(node, { position, rotation, scaleX, scaleY, opacity, active });
    if (picture) showPicture(node, picture);
  };
}

/** What ends the show of a level. */
const endings = new WeakMap<Level, () => void>();

/** Whatever is shown for a while is over at once. */
export const endShow = () => endings.get(theLevel())?.();

/**
 * For some seconds something happens to these, all of it as their own actions; then each is again as it was, unless
 * the level is over: `forAWhile(1, [thief, car], () => { … })`.
 *
 * It keeps nobody from playing: as soon as a finger lands, all is as before, and the move counts.
 */
export function forAWhile(seconds: number, who: Node[], happen: () => void, over = () => {}) {
  const level = theLevel();
  if (level.gameOver) return;
  endShow();
  const restores = who.map(remember);
  const end = () => {
    level.cancel(end);
    endings.delete(level);
    if (level.gameOver) return;
    for (const restore of restores) restore();
    over();
  };
  happen();
  endings.set(level, end);
  level.after(seconds, end);
  stage().on(LANDING, endShow);
}
