/*
 * Builds the act that runs when a dragged node is released. `ending` sets up the possible steps
 * once, picks the two lists that belong to the end type, and returns an act that chooses between
 * them at each release, by whether the touch was a tap. The steps of a list run in order.
 */
import type { Node } from '../../engine/node.ts';
import type { TouchEvent } from '../../engine/touches.ts';
import { type Act, inTurn, nothing, whilePlaying, wrongTap } from '../mechanics/acts.ts';
import { goHome } from '../mechanics/home.ts';

export type EndType =
  'errorBack' | 'error' | 'userCallback' | 'crashCallback' | 'crashCallbackNotBack' | 'crashCallbackNotClick';

/**
 * For the crash types `endCallback` follows a right drop only; for the others it follows a release
 * without any judging.
 */
export interface EndCallbacks {
  /** `found` is what `crashFunReturnArr` gave besides its answer. */
  endCallback?(event: TouchEvent, found?: any): void;
  /** After a wrong move. */
  crashOtherEndCallback?(event: TouchEvent, wasTap: boolean): void;
  /** Whether the drop was right. */
  crashResultFun?(): boolean;
  /** The same, with what the node was dropped on. */
  crashFunReturnArr?(): [right: boolean, found?: unknown];
}

/** In seconds. */
export const WAY_HOME = 0.12;

/** What the release of a dragged node does, by its end type. */
export function ending(endType: EndType, node: Node, callbacks: EndCallbacks): Act {
  const { endCallback = nothing, crashOtherEndCallback = () => {}, crashResultFun, crashFunReturnArr } = callbacks;
  // `crashResultFun` wins if both are given, and then `found` stays undefined.
  const judge = crashResultFun ? (): [boolean] => [crashResultFun()] : crashFunReturnArr;

  const fail = whilePlaying(wrongTap);
  const back = () => node.state.isNotMove || goHome(node, WAY_HOME);
  // Not bound to a running level, unlike `fail`, so it still answers after a win.
  const end: Act = event => endCallback(event);
  const missed =
    (wasTap: boolean): Act =>
    event =>
      crashOtherEndCallback(event, wasTap);
  const judged = (...miss: Act[]) =>
    whilePlaying(event => {
      // Without a judge a judged release does nothing at all: no callback, no way home.
      if (!judge) return;
      const [right, found] = judge();
      if (right) endCallback(event, found);
      else inTurn(...miss)(event);
    });

  const endings: Record<EndType, { tap: Act[]; drop: Act[] }> = {
    errorBack: { tap: [fail, back, end], drop: [fail, back, end] },
    error: { tap: [fail, end], drop: [] },
    userCallback: { tap: [end], drop: [end] },
    crashCallback: { tap: [fail, missed(true)], drop: [judged(back, fail, missed(false))] },
    crashCallbackNotBack: { tap: [fail, missed(true)], drop: [judged(fail, missed(false))] },
    crashCallbackNotClick: { tap: [judged(back, missed(false))], drop: [judged(back, missed(false))] },
  };
  const { tap, drop } = endings[endType];
  return event => inTurn(...(event.touch.isTap ? tap : drop))(event);
}
