import type { Node } from '../engine/node.ts';
import { stage } from '../engine/scenes.ts';
import type { Level } from './Level.ts';

/** By their scenes: whoever leaves the scene has left the level. */
const levels = new WeakMap<Node, Level>();

/** The level that is being played. */
export const theLevel = () => levels.get(stage())!;

/** A level tells this when it is solved or lost: nothing that a finger does can change it any more. */
export const DECIDED = 'decided';

/** Each level says so before anything else happens in it. */
export function nowPlaying(level: Level) {
  levels.set(stage(), level);
}
