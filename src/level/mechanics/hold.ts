import type { Node } from '../../engine/node.ts';
import type { TouchEvent } from '../../engine/touches.ts';
import { host } from '../../host/host.ts';
import { type Act, nothing } from './acts.ts';
import { Alarm } from './alarm.ts';
import { isOn } from './boxes.ts';
import { type Hearing, listen } from './fingers.ts';

export interface Holding extends Hearing {
  /** For a finger that was lifted too early and had not moved. */
  tooSoon?: Act;
  /** The finger may tremble and stray: only lifting it ends the press. */
  mayStray?: boolean;
}

/** This host tells of moves while a finger rests. */
const steadyEnough = () => (host.kind === 'kwai' ? 100_000 : 5);

/** Long enough under a steady finger, something happens. */
export function hold(
  node: Node,
  seconds: number,
  held: Act,
  { tooSoon = nothing, mayStray, ...hearing }: Holding = {},
) {
  const alarm = new Alarm();
  let moves = 0;
  const strayed = (event: TouchEvent) => !mayStray && (moves > steadyEnough() || !isOn(event, node.worldBox));
  listen(
    node,
    {
      start(event) {
        moves = 0;
        alarm.set(seconds, () => {
          if (!event.touch.down || strayed(event)) return;
          event.touch.spent = true;
          held(event);
        });
      },
      move: () => moves++,
      release(event) {
        if (alarm.pending && (mayStray || event.touch.isTap)) tooSoon(event);
        alarm.stop();
      },
    },
    hearing,
  );
}
