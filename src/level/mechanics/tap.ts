import type { Node } from '../../engine/node.ts';
import { type Act, forgiven, onPurpose, whilePlaying } from './acts.ts';
import { type Hearing, listen } from './fingers.ts';

export interface Tapping extends Hearing {
  /** Counts as soon as the finger lands, when it lifts over the node, or wherever it lifts. */
  at?: 'start' | 'end' | 'release';
  /** Only when the finger has hardly moved. */
  still?: boolean;
}

export function tap(node: Node, act: Act, { at = 'start', still, ...hearing }: Tapping = {}) {
  const tapped: Act = event => {
    const { spent, isStill, hasCarried } = event.touch;
    if (spent || (still && !isStill)) return;
    // Who has pulled it along a little may have meant no more than that.
    (still && hasCarried ? forgiven(act) : act)(event);
  };
  listen(node, { [at]: whilePlaying(onPurpose(tapped)) }, hearing);
}
