import { type Chapter, LevelOrderTitle, named } from '../core/chapters.ts';
import { holds, meet, type Point } from '../engine/geometry.ts';
import { Layout } from '../engine/layout.ts';
import type { Node } from '../engine/node.ts';
import { stage } from '../engine/scenes.ts';
import { nodeUnder, onTheWayDown, type Touch, type TouchEvent, withdraw } from '../engine/touches.ts';
import { Toast } from '../utils/Toast.ts';
import { hiddenChapters, isFound, isOff, markFound } from './hiddenChapters.ts';
import type { StartScene } from './StartScene.ts';

/** Whether a finger there is on something of the hub. */
type Spot = (hub: StartScene, finger: Point) => boolean;

const contains = (node: Node, other: Node): boolean =>
  node === other || (!!other.parent && contains(node, other.parent));

/** Only what is seen can be held: nothing that is hidden, scrolled away or covered. */
function isHeld(node: Node | undefined, finger: Point) {
  if (!node?.alive || !holds(node.worldBox, finger)) return false;
  const front = nodeUnder(finger, stage());
  return !!front && (contains(node, front) || contains(front, node));
}

const on =
  (path: string): Spot =>
  ({ node }, finger) =>
    isHeld(node.find(path), finger);
const hero = on('growSystem/interface/roleLayer/hero');
const house = on('growSystem/interface/house');
const treasure = on('growSystem/interface/wifeLayer(other)');

export const button =
  (chapter: Chapter): Spot =>
  (hub, finger) =>
    isHeld(hub[named('btnLevelOrder', chapter)], finger);

/** Something to do on the hub. The press that does it is not a tap on what lies there. */
type Gesture = (hub: StartScene, done: () => boolean) => void;

/** Seconds from a finger's landing until it is looked at what is held. */
const LOOK = 0.2;

/** Two things are held, each by a finger. Fingers that have to come together are only looked at once. */
export const hold =
  (one: Spot, other: Spot, together = false): Gesture =>
  (hub, done) => {
    const fingers: (Touch | undefined)[] = [undefined, undefined];
    let over = false;
    const look = () => {
      if (fingers.every(finger => finger?.down)) over = done();
    };
    hub.node.on(onTheWayDown('touchstart'), ({ touch }: TouchEvent) => {
      const waited = fingers.some(finger => finger?.down);
      over &&= waited;
      [one, other].forEach((spot, place) => {
        if (!fingers[place]?.down && spot(hub, touch.location)) fingers[place] = touch;
      });
      if (fingers.some(finger => finger?.down) && !(waited && together)) hub.after(LOOK, look);
    });
    for (const kind of ['touchend', 'touchcancel'] as const)
      hub.node.on(onTheWayDown(kind), (event: TouchEvent) => {
        if (!fingers.includes(event.touch)) return;
        hub.cancel(look);
        if (over) withdraw(event);
      });
  };

/** Takes a button out of its list, to lie over everything else; gives what puts it back. */
function lift(button: Node, layer: Node) {
  const { place, position } = button;
  const list = button.parent!;
  layer.adopt(button);
  return () => {
    list.add(button);
    button.place = place;
    list.get(Layout)?.arrange();
    button.position = position;
  };
}

/** A chapter's button is dragged onto something. */
const drag =
  (chapter: Chapter, path: string): Gesture =>
  (hub, done) => {
    const dragged = hub[named('btnLevelOrder', chapter)];
    if (!dragged) return;
    let putBack: (() => void) | undefined;
    const drop = () => {
      putBack?.();
      putBack = undefined;
    };
    dragged.on(onTheWayDown('touchmove'), ({ touch: { delta } }: TouchEvent) => {
      putBack ??= lift(dragged, hub.node.find('levelOrderButtons')!);
      dragged.moveTo(dragged.x + delta.x, dragged.y + delta.y);
    });
    dragged.on(onTheWayDown('touchend'), (event: TouchEvent) => {
      const target = hub.node.find(path);
      if (!event.touch.isTap) withdraw(event);
      if (target && meet(dragged.worldBox, target.worldBox)) done();
      drop();
    });
    dragged.on('touchcancel', drop);
  };

/** Something is rubbed: so many steps of one finger. */
const rub =
  (path: string, steps: number): Gesture =>
  (hub, done) => {
    const rubbed: Node | undefined = hub.node.find(path);
    let count = 0;
    rubbed?.on('touchstart', () => (count = 0));
    rubbed?.on('touchmove', () => count++);
    rubbed?.on('touchend', (event: TouchEvent) => {
      if (count < steps) return;
      event.stop();
      done();
      rubbed.destroy();
    });
  };

const gestures: Partial<Record<Chapter, Gesture>> = {
  24: drag(23, 'growSystem/interface/wifeLayer(other)'),
  25: hold(button(24), hero),
  26: hold(button(25), house),
  27: hold(button(26), treasure, true),
  28: hold(button(26), button(27), true),
  29: rub('growSystem/interface/wifeLayer(other)/easterEggLevelOrder29ActiveToucher', 80),
};

/** Lets the player find the chapters that still hide. */
export function hideChapters(hub: StartScene) {
  for (const chapter of hiddenChapters)
    gestures[chapter]!(hub, () => {
      if (isFound(chapter) || isOff(chapter)) return false;
      markFound(chapter);
      hub.refresh();
      Toast.show(`已解锁${LevelOrderTitle[chapter]}`);
      return true;
    });
}
