import type { Component } from '../../engine/component.ts';
import { distance, meet, type Point } from '../../engine/geometry.ts';
import { Layout } from '../../engine/layout.ts';
import type { Node } from '../../engine/node.ts';
import { onTheWayDown, type Touch, type TouchEvent, withdraw } from '../../engine/touches.ts';
import { companion, wifeManager } from '../grow/wifeManager.ts';
import { isHeld } from '../holding.ts';

/** How a cover comes off. */
export interface Grip {
  /** Seconds for which it has to be held first. */
  after?: number;
  /** How many fingers it takes. */
  fingers?: 1 | 2;
  /** How far it has to be pulled; without a number, until it covers nothing of her. */
  far?: number;
  /** Only upwards and downwards: sideways, what it stands in scrolls. */
  upright?: boolean;
}

interface Secret extends Grip {
  /** Who hides there; nobody while there is nothing to be found. */
  who(): number | undefined;
  found(id: number): void;
}

/** Somebody stands behind a thing, as tall as fits. */
function stand(cover: Node, id: number) {
  const { x, y, width, height } = cover.box;
  const scale = Math.min(0.9, (0.9 * height) / 136);
  const figure = companion('hidden', {
    at: [x + width / 2, y + 0.05 * height],
    scale,
    headLight: true,
    footLights: true,
  })({});
  cover.parent!.add(figure, cover.depth);
  figure.place = cover.place;
  figure.get(wifeManager)!.init(id);
  return figure;
}

/** Whoever pulls the cover aside finds somebody behind it. Let go, it is back at once, and was not tapped. */
export function hideBehind(screen: Component, cover: Node, secret: Secret) {
  const { after = 0, fingers: needed = 1, far, upright } = secret;
  const { node } = screen;
  let fingers: Touch[] = [];
  /** Set while the cover is off. */
  let off: { home: Point; figure: Node; layout?: Layout } | undefined;
  /** Fingers that have moved it: until they lift, nobody else hears of them, once they have seen them go. */
  const taken = new Map<Touch, { isKnown: boolean }>();
  const take = (event: TouchEvent) => {
    const finger = taken.get(event.touch);
    if (!finger) return;
    if (finger.isKnown) event.stop();
    else withdraw(event);
    finger.isKnown = true;
  };

  function loosen() {
    if (areSpent()) return forget();
    const layout = cover.parent!.get(Layout);
    if (layout) layout.enabled = false;
    off = { home: cover.position, figure: stand(cover, secret.who()!), layout };
    for (const finger of fingers) taken.set(finger, { isKnown: false });
    if (after) cover.scale = 1.1;
  }
  function putBack({ home, figure, layout }: NonNullable<typeof off>) {
    off = undefined;
    figure.destroy();
    cover.position = home;
    cover.scale = 1;
    if (layout) layout.enabled = true;
  }
  function forget() {
    fingers = [];
    screen.cancel(loosen);
  }
  /** What has just been found with these fingers is enough. */
  const areSpent = () => fingers.some(({ spent }) => spent);
  const isBare = ({ home, figure }: NonNullable<typeof off>) =>
    far === undefined ? !meet(cover.worldBox, figure.worldBox) : distance(cover.position, home) > far;

  node.on(onTheWayDown('touchstart'), ({ touch }: TouchEvent) => {
    if (fingers.length === needed || !secret.who() || !isHeld(cover, touch.location)) return;
    fingers.push(touch);
    if (after) screen.after(after, loosen);
  });

  node.on(onTheWayDown('touchmove'), (event: TouchEvent) => {
    const { touch } = event;
    if (!fingers.includes(touch) || fingers.length < needed) return;
    const { x, y } = cover.parent!.localStep(touch.delta);
    if (!off) {
      // Too early, or meant for what the cover stands in.
      if (after || (upright && Math.abs(x) > Math.abs(y))) return forget();
      loosen();
      if (!off) return;
    }
    take(event);
    cover.moveTo(cover.x + (upright ? 0 : x / needed), cover.y + y / needed);
  });

  for (const kind of ['touchend', 'touchcancel'] as const)
    node.on(onTheWayDown(kind), (event: TouchEvent) => {
      const { touch } = event;
      take(event);
      taken.delete(touch);
      if (!fingers.includes(touch)) return;
      const isOver = kind === 'touchcancel' || areSpent();
      forget();
      if (!off) return;
      const id = off.figure.get(wifeManager)!.id;
      const isFound = !isOver && isBare(off);
      putBack(off);
      if (isFound) secret.found(id);
    });
}
