import { click } from '../mechanics/acts.ts';
import { speak } from './manner.ts';

export * from './index.ts';

/**
 * In the Pell families a touch counts as soon as the finger lands, a tap on what can be dragged is a drop like any
 * other, and what was dropped in vain is back at once.
 */
export const { tap, decoy, drag, dragDecoy, wield, ask } = speak({
  tap: { at: 'start', forEver: true },
  drag: { back: 0 },
  pad: click,
});
