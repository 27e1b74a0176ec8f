import type { Node } from '../../engine/node.ts';
import { click, inTurn, wrong } from '../mechanics/acts.ts';
import { speak } from './manner.ts';

export * from './index.ts';

/** In the Sorrel families a touch counts when the finger lifts, taps click, and what was dropped in vain glides home. */
export const { tap, decoy, drag, dragDecoy, wield, ask } = speak({
  first: click,
  tap: { at: 'end', forEver: true },
  drag: { tap: inTurn(click, wrong), back: 0.2, forEver: true },
});

/** A tap on one of these is a wrong move; a finger that only slides over it does nothing. */
export function tapDecoy(...nodes: Node[]) {
  for (const node of nodes) tap(node, wrong, { still: true });
}
