import { turnTo } from '../../engine/actions.ts';
import {
  type Act,
  joinFingers,
  type Node,
  standsOnHead,
  type Turning,
  tilt,
  turn,
  turnAlong,
} from '../../level/words.ts';

/** Two fingers turn the node, whatever else they touch there. */
export function twist(node: Node, twisted: Act, how?: Turning) {
  const join: Act = event => {
    if (event.touches.length < 2) return;
    joinFingers(event);
    twisted(event);
  };
  turn(node, join, { fingers: 2, first: true, shared: true, ...how });
}

/** The picture tells something else from the other side: on a phone turned over, or turned round by two fingers. */
export function upsideDown(picture: Node, seen: () => void) {
  tilt(standsOnHead, () => {
    seen();
    picture.rotation = 0;
    turnAlong(picture, 180);
  });
  // Hands that don't turn so far do it in several goes.
  twist(picture, () => {
    const { rotation } = picture;
    if (Math.abs(rotation) < 120) return;
    seen();
    picture.run(turnTo(0.2, 180 * Math.sign(rotation)));
  });
}
