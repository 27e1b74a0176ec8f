import type { Node } from '../../engine/node.ts';
import type { Touch } from '../../engine/touches.ts';
import { host } from '../../host/host.ts';
import { stir } from '../Springs.ts';
import { type Act, nothing, progress, whilePlaying } from './acts.ts';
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

/** After so many seconds phones answer a finger that rests, so everybody waits for that. */
const RESTING = 0.5;

/**
 * When a finger has been there long enough, something happens. Of several the last one to leave ends the press. The thing
 * stirs under who rests there, so that he goes on; if he doesn't, no puzzled face says that it is the wrong one.
 */
export function hold(node: Node, seconds: number, held: Act, how: Holding = {}) {
  const { tooSoon = nothing, mayStray = false, steady = false, ...hearing } = how;
  const alarm = new Alarm();
  const answer = new Alarm();
  let fingers: Touch[] = [];
  let moves = 0;
  const down = () => fingers.filter(finger => finger.down);
  const hasMoved = (finger: Touch) => steady && (moves > fewMoves() || !finger.isStill);
  const isThere = (finger: Touch) => !hasMoved(finger) && (mayStray || isUpon(finger, node));
  const encourage = whilePlaying(() => {
    if (!down().some(finger => finger.isStill && isThere(finger))) return;
    progress({ touches: down() });
    stir(node);
  });
  listen(
    node,
    {
      start(event) {
        fingers = [...down(), event.touch];
        if (fingers.length > 1) return;
        moves = 0;
        answer.set(RESTING, () => encourage(event));
        alarm.set(seconds, () => {
          if (!down().some(isThere)) return;
          for (const finger of fingers) finger.spent = true;
          held(event);
        });
      },
      move: ({ touch }) => touch === fingers[0] && moves++,
      release(event) {
        if (!fingers.includes(event.touch)) return;
        fingers = down();
        if (fingers.length) return;
        if (steady ? alarm.pending && event.touch.isTap : !event.touch.spent) tooSoon(event);
        alarm.stop();
        answer.stop();
      },
    },
    hearing,
  );
}
