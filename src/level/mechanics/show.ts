import { hide, sequence, wait } from '../../engine/actions.ts';
import type { Node } from '../../engine/node.ts';
import { node } from '../../engine/plan.ts';
import { AREA } from '../../engine/scenes.ts';
import { Sprite } from '../../engine/sprite.ts';
import { theLevel } from './acts.ts';
import { display } from './display.ts';
import { keepTouches } from './fingers.ts';

/** Lies in front of the puzzle while something is shown, and catches every finger that lands there. */
let pane: Node | undefined;

/** Something looks different for a while. Whatever is dropped meanwhile has missed. */
export const isShowing = () => pane?.alive ?? false;

/**
 * For some seconds something looks different, then all is as before, unless the level is over. Until then nothing
 * else begins: `forAWhile(1, () => { hat.active = true; return () => (hat.active = false); })`.
 */
export function forAWhile(seconds: number, change: () => () => void) {
  const level = theLevel();
  if (level.gameOver || isShowing()) return;
  const glass = node('pane', { size: [AREA.width, AREA.height] })({});
  keepTouches(glass);
  pane = level.node.add(glass, level.resultIconSpriteLocalZOrder - 1);
  const restore = change();
  level.after(seconds, () => {
    glass.destroy();
    if (!level.gameOver) restore();
  });
}

/** The same with only another picture of the node: `displayFor(0.7, this.girl, 'angry')`. */
export const displayFor = (seconds: number, node: Node, picture: string) =>
  forAWhile(seconds, () => {
    const sprite = node.get(Sprite)!;
    const { picture: before } = sprite;
    display(node, picture);
    return () => {
      sprite.picture = before;
    };
  });

/** The same with something that is seen only meanwhile: `showFor(1.2, this.warning)`. */
export const showFor = (seconds: number, thing: Node) =>
  forAWhile(seconds, () => {
    thing.active = true;
    return () => (thing.active = false);
  });

/** It is seen for some seconds, while the puzzle goes on: `appearFor(1.5, this.bubble)`. */
export function appearFor(seconds: number, thing: Node) {
  thing.stop();
  thing.active = true;
  thing.run(sequence(wait(seconds), hide()));
}
