import type { Node } from '../../engine/node.ts';
import { type Act, whilePlaying } from './acts.ts';
import { type Hearing, listen } from './fingers.ts';

export interface Tapping extends Hearing {
  /** Counts as soon as the finger lands, when it lifts over the node, or wherever it lifts. */
  at?: 'start' | 'end' | 'release';
  /** Only when the finger has hardly moved. */
  still?: boolean;
}

export function tap(node: Node, act: Act, { at = 'start', still, ...hearing }: Tapping = {}) {
  const tapped: Act = event => {
    const { spent, isStill } = event.touch;
    if (!spent && (isStill || !still)) act(event);
  };
  listen(node, { [at]: whilePlaying(tapped) }, hearing);
}
