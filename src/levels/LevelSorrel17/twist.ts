import { turnTo } from '../../engine/actions.ts';
import {
  type Act,
  joinFingers,
  type Node,
  progress,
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
    progress(event);
    twisted(event);
  };
  turn(node, join, { fingers: 2, first: true, shared: true, ...how });
}

/** Two fingers turn the picture until it stands at one of these angles. Few hands can turn so far: the rest comes by itself. */
export function twistTo(picture: Node, angles: number[], seen: () => void) {
  const goOn = () => {
    const angle = angles.find(each => picture.rotation * Math.sign(each) >= 60);
    if (angle === undefined) return;
    seen();
    picture.run(turnTo(0.2, angle));
  };
  twist(picture, goOn, { release: () => picture.run(turnTo(0.2, 0)) });
}

/** The picture tells something else from the other side: on a phone turned over, or turned round by two fingers. */
export function upsideDown(picture: Node, seen: () => void) {
  tilt(standsOnHead, () => {
    seen();
    picture.rotation = 0;
    turnAlong(picture, 180);
  });
  twistTo(picture, [180, -180], seen);
}
