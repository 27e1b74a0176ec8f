import type { Node } from '../../engine/node.ts';
import type { Touch, TouchEvent } from '../../engine/touches.ts';
import { host } from '../../host/host.ts';
import { type Act, nothing } from './acts.ts';
import { Alarm } from './alarm.ts';
import { type Hearing, isUpon, listen } from './fingers.ts';

export interface Holding extends Hearing {
  /** For a finger that was lifted too early, or had strayed when the time was over. */
  tooSoon?: Act;
  /** The finger may slide off the node: only lifting it ends the press. */
  mayStray?: boolean;
  /** The finger must keep still; one that moved was not lifted too early, it had something else in mind. */
  steady?: boolean;
}

/** This host tells of moves while a finger rests. */
const fewMoves = () => (host.kind === 'kwai' ? 100_000 : 5);

/** A still finger comes no further than this. */
const SLIDE = 30;

/** When a finger has been there long enough, something happens. What others do there meanwhile is not heard. */
export function hold(node: Node, seconds: number, held: Act, how: Holding = {}) {
  const { tooSoon = nothing, mayStray = false, steady = false, ...hearing } = how;
  const alarm = new Alarm();
  let finger: Touch | undefined;
  let moves = 0;
  const hasMoved = (touch: Touch) => moves > fewMoves() || touch.reach > SLIDE;
  const strayed = ({ touch }: TouchEvent) => (steady && hasMoved(touch)) || !(mayStray || isUpon(touch, node));
  listen(
    node,
    {
      start(event) {
        if (finger?.down) return;
        finger = event.touch;
        moves = 0;
        alarm.set(seconds, () => {
          if (!event.touch.down || strayed(event)) return;
          event.touch.spent = true;
          held(event);
        });
      },
      move: ({ touch }) => touch === finger && moves++,
      release(event) {
        if (event.touch !== finger) return;
        if (steady ? alarm.pending && event.touch.isTap : !event.touch.spent) tooSoon(event);
        alarm.stop();
      },
    },
    hearing,
  );
}
