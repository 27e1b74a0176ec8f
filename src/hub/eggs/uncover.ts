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
  /** Whoever puts the cover back before letting go has found nobody. */
  strict?: boolean;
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

/** A cover that is off, and whom it has hidden. */
interface Bared {
  home: Point;
  figure: Node;
  layout?: Layout;
  isFound: boolean;
}

/** Whoever pulls the cover aside finds somebody behind it. Let go, it is back at once, and was not tapped. */
class Hideout {
  private fingers: Touch[] = [];
  private bared?: Bared;
  private cover!: Node;
  /** Fingers that have moved the cover, and whether the others know it: these see them go, and hear no more of them. */
  private readonly taken = new Map<Touch, { isKnown: boolean }>();

  constructor(
    private readonly screen: Component,
    private readonly look: () => Node | undefined,
    private readonly secret: Secret,
  ) {
    const { node } = screen;
    node.on(onTheWayDown('touchstart'), this.land);
    node.on(onTheWayDown('touchmove'), this.pull);
    node.on(onTheWayDown('touchend'), event => this.lift(event, true));
    node.on(onTheWayDown('touchcancel'), event => this.lift(event, false));
  }

  private land = ({ touch }: TouchEvent) => {
    const { fingers, secret } = this;
    const { fingers: needed = 1, after } = secret;
    const cover = fingers.length ? this.cover : this.look();
    if (!cover || fingers.length === needed || !secret.who() || !isHeld(cover, touch.location)) return;
    this.cover = cover;
    fingers.push(touch);
    if (after) this.screen.after(after, this.loosen);
  };

  private pull = (event: TouchEvent) => {
    const { cover } = this;
    const { fingers: needed = 1, after, upright, strict } = this.secret;
    if (!this.fingers.includes(event.touch) || this.fingers.length < needed) return;
    const { x, y } = cover.parent!.localStep(event.touch.delta);
    // A finger that has to hold it first may slide a little.
    if (!this.bared && after && event.touch.isStill) return;
    // Too early, or meant for what the cover stands in.
    if (!this.bared && (after || (upright && Math.abs(x) > Math.abs(y)))) return this.forget();
    if (!this.bared) this.loosen();
    if (!this.bared) return;
    this.take(event);
    cover.moveTo(cover.x + (upright ? 0 : x / needed), cover.y + y / needed);
    const { bared } = this;
    bared.isFound = this.isOff(bared) || (bared.isFound && !strict);
    // Who has been found steps out in front of it.
    bared.figure.depth = cover.depth + Number(bared.isFound);
  };

  private lift(event: TouchEvent, counts: boolean) {
    const { touch } = event;
    this.take(event);
    this.taken.delete(touch);
    if (!this.fingers.includes(touch)) return;
    const counted = counts && !this.areSpent;
    this.forget();
    if (!this.bared) return;
    const { figure, isFound } = this.bared;
    this.putBack(this.bared);
    if (isFound && counted) this.secret.found(figure.get(wifeManager)!.id);
  }

  private loosen = () => {
    const { cover, fingers, secret } = this;
    if (this.areSpent) return this.forget();
    const layout = cover.parent!.get(Layout);
    if (layout) layout.enabled = false;
    this.bared = { home: cover.position, figure: stand(cover, secret.who()!), layout, isFound: false };
    for (const finger of fingers) this.taken.set(finger, { isKnown: false });
    if (secret.after) cover.scale = 1.1;
  };

  private putBack({ home, figure, layout }: Bared) {
    this.bared = undefined;
    figure.destroy();
    this.cover.position = home;
    this.cover.scale = 1;
    if (layout) layout.enabled = true;
  }

  private forget() {
    this.fingers = [];
    this.screen.cancel(this.loosen);
  }

  private take(event: TouchEvent) {
    const finger = this.taken.get(event.touch);
    if (!finger) return;
    if (finger.isKnown) event.stop();
    else withdraw(event);
    finger.isKnown = true;
  }

  /** What has just been found with these fingers is enough. */
  private get areSpent() {
    return this.fingers.some(({ spent }) => spent);
  }

  private isOff({ home, figure }: Bared) {
    const { cover, secret } = this;
    return secret.far === undefined
      ? !meet(cover.worldBox, figure.worldBox)
      : distance(cover.position, home) > secret.far;
  }
}

/** `look` gives the cover that is there just now. */
export const hideBehind = (screen: Component, look: () => Node | undefined, secret: Secret) =>
  void new Hideout(screen, look, secret);
