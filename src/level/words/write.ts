import type { Fields } from '../../engine/bind.ts';
import type { ComponentClass } from '../../engine/component.ts';
import { level as levelOn } from '../Level.ts';
import { click, inTurn, wrong } from '../mechanics/acts.ts';
import { WriteLevel } from '../WriteLevel.ts';
import { speak } from './manner.ts';

export * from './index.ts';

/** A level with the operations of `WriteLevel`, or of `WriteLevel_1`, for all that the plain words can't say. */
export const level = <F extends Fields, Base extends ComponentClass<WriteLevel> = typeof WriteLevel>(
  fields: F,
  base: Base = WriteLevel as unknown as Base,
) => levelOn(fields, base);

const lose = inTurn(click, wrong);

/** In the families made of gestures a tap is a finger that has not moved, and a finished level answers no more. */
export const { tap, decoy, drag, dragDecoy, wield, ask } = speak({
  first: click,
  tap: { at: 'end', still: true },
  drag: { tap: lose, miss: lose, back: 0.12 },
});
