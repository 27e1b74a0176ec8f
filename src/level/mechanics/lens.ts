import { distance } from '../../engine/geometry.ts';
import { Mask } from '../../engine/mask.ts';
import type { Node } from '../../engine/node.ts';
import type { Pulling } from './drag.ts';

export interface Looking extends Pulling {
  /** Where one looks through, when that isn't the first thing that the lens carries. */
  glass?: Node;
  /** The glass is a window with corners. */
  square?: boolean;
}

/** Lets one see, through the glass and nowhere else, what lies in these masks. */
export function lookThrough(glass: Node, masks: Node[], square = false) {
  for (const node of masks) {
    const mask = node.get(Mask)!;
    const middle = node.localPoint(glass.worldPoint());
    mask.clear();
    if (square) mask.rectangle(middle, glass.width, glass.height);
    else mask.circle(middle, glass.width / 2);
  }
}

/** Whether the thing is in the middle of the glass, as good as the eye can tell. */
export function shows(glass: Node, thing: Node) {
  const room = Math.min(glass.width - thing.width, glass.height - thing.height) / 2;
  return distance(glass.worldPoint(), thing.worldPoint()) <= Math.min(Math.max(room, 13), 25);
}
