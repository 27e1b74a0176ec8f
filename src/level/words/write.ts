import type { Fields } from '../../engine/bind.ts';
import type { ComponentClass } from '../../engine/component.ts';
import type { Node } from '../../engine/node.ts';
import { level as levelOn } from '../Level.ts';
import { type Act, click, inTurn, nothing, vibrate, whilePlaying } from '../mechanics/acts.ts';
import { listen } from '../mechanics/fingers.ts';
import { WriteLevel } from '../WriteLevel.ts';
import { lose } from '../writing/endings.ts';
import { speak } from './manner.ts';

export * from './index.ts';

/** A level with the operations of `WriteLevel`, or of `WriteLevel_1`, for all that the plain words can't say. */
export const level = <F extends Fields, Base extends ComponentClass<WriteLevel> = typeof WriteLevel>(
  fields: F,
  base: Base = WriteLevel as unknown as Base,
) => levelOn(fields, base);

/**
 * In the families made of gestures a tap is a finger that has not moved, the phone hums when something has been rubbed
 * enough, and a finished level answers no more.
 */
export const {
  tap,
  decoy,
  tapDecoy,
  knock,
  drag,
  fill,
  wield,
  dragDecoy,
  loose,
  lens,
  grip,
  hold,
  swipe,
  rub,
  scrub,
  wipe,
  ask,
} = speak({
  first: click,
  tap: { at: 'end', still: true },
  drag: { tap: lose, miss: lose, back: 0.12 },
  hold: { steady: true },
  rubbed: vibrate,
});

/** These stand firm: however a touch on one of them goes on, it counts when the finger lifts. */
export function press(things: Node | Node[], act: Act) {
  for (const thing of [things].flat())
    listen(thing, { start: nothing, move: nothing, release: whilePlaying(inTurn(click, act)) });
}
