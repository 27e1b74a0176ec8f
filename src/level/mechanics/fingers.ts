import { isOver } from '../../engine/aim.ts';
import type { Node } from '../../engine/node.ts';
import { onTheWayDown, type Touch, type TouchEvent, type TouchKind } from '../../engine/touches.ts';
import { stir } from '../Springs.ts';
import { type Act, nothing, progress, whilePlaying } from './acts.ts';
import { isOn } from './boxes.ts';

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

/** 1: a second finger holds the thing. 2: one alone does nothing. */
export type Fingers = 1 | 2 | undefined;

export interface Hearing {
  /** The nodes around it hear of the touch as well. */
  shared?: boolean;
  /** Hears of it before the nodes inside do. */
  first?: boolean;
  /** Where two are asked for, the second one may land anywhere; only its moves are heard. */
  fingers?: Fingers;
  /** What takes two fingers there, when it is not the node itself. */
  heavy?: Node;
}

/** What takes two fingers stirs under one that pulls at it in vain, and no puzzled face denies it. */
const resisting =
  (thing: Node): Act =>
  ({ current, touch, touches }) => {
    const isLoose = current.asksForTwo && !thing.state.isNotMove && !thing.state.isScaleOver;
    const isInVain = touches.length < 2 && !touch.isStill && !touch.hasCarried;
    if (!isLoose || !isInVain || !isUpon(touch, thing)) return;
    progress({ touches });
    stir(thing);
  };

export function listen(node: Node, reactions: Reactions, how: Hearing = {}) {
  const { shared = false, first = false, fingers, heavy = node } = how;
  node.asksForTwo ||= fingers === 2;
  for (const [when, act = nothing] of Object.entries(reactions))
    for (const kind of kinds[when as keyof Reactions])
      node.on(first ? onTheWayDown(kind) : kind, event => {
        if (!shared) event.stop();
        act(event);
      });
  if (fingers === 2) node.on('touchmove', whilePlaying(resisting(heavy)));
}

/** Nothing happens there, nor does anything behind it hear of a finger. */
export const keepTouches = (node: Node) => listen(node, { start: nothing, move: nothing, release: nothing });

const all: (keyof Reactions)[] = ['start', 'move', 'release'];

/** Forgets what was to be done about touches, or about these, whoever asked for it. */
export function unlisten(node: Node, ...whens: (keyof Reactions)[]) {
  for (const kind of (whens.length ? whens : all).flatMap(when => kinds[when])) {
    node.off(kind);
    node.off(onTheWayDown(kind));
  }
  node.asksForTwo &&= node.hears('touchmove');
}

/** No other finger is at work: a thumb that only rests on the screen is none. */
export const isAlone = ({ touches: [, ...others] }: TouchEvent) => !others.some(finger => finger.isAtWork);

/** Two fingers did this together: when they lift, neither has tapped. */
export function joinFingers({ touches }: TouchEvent) {
  for (const finger of touches) finger.spent = true;
}

/** The finger is on the node itself, or as near as it need be to something small. */
export const isUpon = (finger: Touch, node: Node) => isOn(finger, node.worldBox) || isOver(node, finger.location);

/** It has what it is on until it lifts, however long it pauses. A thumb that has only slid a little has nothing. */
const hasHold = (finger: Touch) => finger.isAtWork || finger.hasCarried || !finger.isStill;

/**
 * Follows one finger at a time, on all nodes that share it. As long as they only rest there, all count as one, which
 * lets go with the last; the first that moves something has it until it lifts, and what others do is not heard.
 */
export class OneFinger {
  private fingers: Touch[] = [];

  /** The finger that it follows; one that was lifted is let go, whether anybody was told or not. */
  get touch(): Touch | undefined {
    return this.down[0];
  }

  private get down() {
    return this.fingers.filter(finger => finger.down);
  }

  /** Where a thing takes two fingers, both of them move it. */
  only({ start, move, release }: Reactions, fingers?: Fingers): Reactions {
    const isForOne = move && fingers !== 2;
    return {
      start: event => {
        if (isForOne && this.down.some(hasHold)) return;
        this.fingers = [...this.down, event.touch];
        start?.(event);
      },
      move: event => {
        if (isForOne) {
          if (!this.fingers.includes(event.touch)) return;
          this.fingers = [event.touch];
        }
        move?.(event);
      },
      release: event => {
        if (!this.fingers.includes(event.touch)) return;
        this.fingers = this.down.filter(finger => finger !== event.touch);
        if (!this.fingers.length) release?.(event);
      },
    };
  }
}
