import type { Node } from '../../engine/node.ts';
import { onTheWayDown, type Touch, type TouchKind } from '../../engine/touches.ts';
import { type Act, nothing } from './acts.ts';

/** What a node does about the fingers that land on it. */
export interface Reactions {
  start?: Act;
  move?: Act;
  /** Lifted over the node. */
  end?: Act;
  /** Lifted elsewhere, or taken away. */
  cancel?: Act;
  /** Either of the two. */
  release?: Act;
}

const kinds: Record<keyof Reactions, TouchKind[]> = {
  start: ['touchstart'],
  move: ['touchmove'],
  end: ['touchend'],
  cancel: ['touchcancel'],
  release: ['touchend', 'touchcancel'],
};

export interface Hearing {
  /** The nodes around it hear of the touch as well. */
  shared?: boolean;
  /** Hears of it before the nodes inside do. */
  first?: boolean;
}

export function listen(node: Node, reactions: Reactions, { shared = false, first = false }: Hearing = {}) {
  for (const [when, act = nothing] of Object.entries(reactions))
    for (const kind of kinds[when as keyof Reactions])
      node.on(first ? onTheWayDown(kind) : kind, event => {
        if (!shared) event.stop();
        act(event);
      });
}

const all: (keyof Reactions)[] = ['start', 'move', 'release'];

/** Forgets what was to be done about touches, or about these, whoever asked for it. */
export function unlisten(node: Node, ...whens: (keyof Reactions)[]) {
  for (const kind of (whens.length ? whens : all).flatMap(when => kinds[when] ?? [])) {
    node.off(kind);
    node.off(onTheWayDown(kind));
  }
}

/** Follows one finger at a time, on all nodes that share it: what others do meanwhile is not heard. */
export class OneFinger {
  private held?: Touch;

  /** The finger that it follows; one that was lifted is let go, whether anybody was told or not. */
  get touch() {
    return this.held?.down ? this.held : undefined;
  }

  only({ start, move, release }: Reactions): Reactions {
    const mine =
      (act?: Act): Act =>
      event => {
        if (event.touch === this.held) act?.(event);
      };
    return {
      start: event => {
        if (this.touch) return;
        this.held = event.touch;
        start?.(event);
      },
      move: mine(move),
      release: mine(release),
    };
  }
}
