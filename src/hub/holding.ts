import { type Chapter, named } from '../core/chapters.ts';
import { isInside } from '../engine/aim.ts';
import { holds, type Point } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import { stage } from '../engine/scenes.ts';
import { nodeUnder, onTheWayDown, type Touch, type TouchEvent, withdraw } from '../engine/touches.ts';
import type { StartScene } from './StartScene.ts';

const contains = (node: Node, other: Node): boolean =>
  node === other || (!!other.parent && contains(node, other.parent));

/** Lies over the hub while the older chapters are open, and hides nothing. */
const CLEAR = 'controlState(-1)';

const isCutOff = (node: Node, finger: Point): boolean =>
  (node.clips && !isInside(node, finger)) || (!!node.parent && isCutOff(node.parent, finger));

/** Only what is seen can be held: nothing that is hidden, scrolled away or covered. */
export function isHeld(node: Node | undefined, finger: Point) {
  if (!node?.alive || !holds(node.worldBox, finger) || isCutOff(node, finger)) return false;
  const front = nodeUnder(finger, stage());
  return !!front && (front.name === CLEAR || contains(node, front) || contains(front, node));
}

/** Something of the hub that a finger can lie on. */
export type Spot = (hub: StartScene) => Node | undefined;

const at =
  (path: string): Spot =>
  ({ node }) =>
    node.find(`growSystem/interface/${path}`);
export const hero = at('roleLayer');
export const house = at('house');
export const pavilion = at('wifeLayer(other)');
export const button =
  (chapter: Chapter): Spot =>
  hub =>
    hub[named('btnLevelOrder', chapter)];

/** Something to do on the hub. The press that does it is not a tap on what lies there. */
export type Gesture = (hub: StartScene, done: () => boolean) => void;

interface Hold {
  /** Seconds from a finger's landing until it is looked at what is held. */
  after?: number;
  /** Fingers that have to come together are only looked at once. */
  together?: boolean;
}

/** One thing is held, or two, each by a finger. Fingers that have found something find nothing else until they lift. */
export const hold =
  (spots: Spot[], { after = 0.2, together = false }: Hold = {}): Gesture =>
  (hub, done) => {
    const fingers: (Touch | undefined)[] = spots.map(() => undefined);
    const isHolding = (finger?: Touch) => !!finger?.down && finger.isStill && !finger.spent;
    const look = () => {
      if (fingers.every(isHolding) && done()) for (const finger of fingers) finger!.spent = true;
    };
    hub.node.on(onTheWayDown('touchstart'), ({ touch }: TouchEvent) => {
      const waited = fingers.some(finger => finger?.down);
      for (const [place, spot] of spots.entries())
        if (!fingers[place]?.down && isHeld(spot(hub), touch.location)) fingers[place] = touch;
      if (fingers.some(finger => finger?.down) && !(waited && together)) hub.after(after, look);
    });
    for (const kind of ['touchend', 'touchcancel'] as const)
      hub.node.on(onTheWayDown(kind), (event: TouchEvent) => {
        if (!fingers.includes(event.touch)) return;
        hub.cancel(look);
        if (event.touch.spent && !event.stopped) withdraw(event);
      });
  };
