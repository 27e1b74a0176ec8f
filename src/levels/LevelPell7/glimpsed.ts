import { type Act, isHidden, type Node, progress } from '../../level/words.ts';

/** Whoever has pulled the cover only half off the thing is on the right way. */
export const glimpsed =
  (thing: Node, cover: Node): Act =>
  event =>
    isHidden(thing, cover) || progress(event);
