/*
 * Sets up the gestures by which a player finds hidden chapters. hideChapters gives the hub a
 * gesture for each chapter not found yet; the gesture follows the touches on the hub's node and
 * calls done once it is complete. done marks the chapter, refreshes the hub and answers whether
 * something was found, which drag uses to know whether it is over.
 */
import { type Chapter, chapters, LevelOrderTitle } from '../core/chapters.ts';
import { meet } from '../engine/geometry.ts';
import { Layout } from '../engine/layout.ts';
import type { Node } from '../engine/node.ts';
import { onTheWayDown, type Touch, type TouchEvent, withdraw } from '../engine/touches.ts';
import { Toast } from '../utils/Toast.ts';
import { isFound, isOff, markFound } from './hiddenChapters.ts';
import { button, type Gesture, hero, hold, house, isHeld, pavilion, type Spot } from './holding.ts';
import type { StartScene } from './StartScene.ts';

/** Takes a button out of its list, to lie over everything else; gives what puts it back. */
function lift(button: Node, layer: Node) {
  // Both are read before the layer adopts the button, since they have to describe it as it was in
  // its list.
  const { place, position } = button;
  const list = button.parent!;
  layer.adopt(button);
  return () => {
    list.add(button);
    button.place = place;
    list.get(Layout)?.arrange();
    // Comes after arrange, so that the old position has the last word.
    button.position = position;
  };
}

/** A chapter's button is dragged onto something: as long as there is anything to be found, its list doesn't scroll. */
const drag =
  (chapter: Chapter, goal: Spot): Gesture =>
  (hub, done) => {
    const { node } = hub;
    const dragged = button(chapter)(hub);
    let finger: Touch | undefined;
    // Set as long as the button is lifted, so it also tells whether a drag is under way.
    let putBack: (() => void) | undefined;
    let over = false;
    if (!dragged) return;
    node.on(onTheWayDown('touchstart'), ({ touch }: TouchEvent) => {
      if (!over && !putBack && isHeld(dragged, touch.location)) finger = touch;
    });
    node.on(onTheWayDown('touchmove'), (event: TouchEvent) => {
      if (event.touch !== finger) return;
      const { x, y } = finger.delta;
      // On the first move putBack is still unset, and the touch is withdrawn; later moves are just
      // stopped. Lifting therefore has to come after this choice.
      if (putBack) event.stop();
      else withdraw(event);
      putBack ??= lift(dragged, node.find('levelOrderButtons')!);
      dragged.moveTo(dragged.x + x, dragged.y + y);
    });
    for (const kind of ['touchend', 'touchcancel'] as const)
      node.on(onTheWayDown(kind), (event: TouchEvent) => {
        if (event.touch !== finger) return;
        finger = undefined;
        // A finger that never moved has lifted nothing, and its event goes on as an ordinary tap.
        if (!putBack) return;
        event.stop();
        const target = goal(hub);
        // The boxes are compared before the button goes back to its list. A cancelled touch finds
        // nothing, and if done answers false, the player may drag again.
        if (kind === 'touchend' && target && meet(dragged.worldBox, target.worldBox)) over = done();
        putBack();
        putBack = undefined;
      });
  };

/** Something is rubbed: so many steps of one finger. */
const rub =
  (path: string, steps: number): Gesture =>
  (hub, done) => {
    const { node } = hub;
    const rubbed: Node | undefined = node.find(path);
    let finger: Touch | undefined;
    let count = 0;
    node.on(onTheWayDown('touchstart'), ({ touch }: TouchEvent) => {
      if (!isHeld(rubbed, touch.location)) return;
      finger = touch;
      // Steps don't add up over several touches: 50 and then 40 are not 90, and nothing is found.
      count = 0;
    });
    node.on(onTheWayDown('touchmove'), ({ touch }: TouchEvent) => {
      if (touch === finger) count++;
    });
    node.on(onTheWayDown('touchend'), (event: TouchEvent) => {
      if (event.touch !== finger || count < steps) return;
      withdraw(event);
      done();
      rubbed!.destroy();
    });
  };

/**
 * Whatever chapter isFound can deny needs an entry here, because hideChapters calls it without
 * asking. Some build on others: 25 is held by the button of 24, 26 by that of 25.
 */
const gestures: Partial<Record<Chapter, Gesture>> = {
  24: drag(23, pavilion),
  25: hold([button(24), hero]),
  26: hold([button(25), house]),
  27: hold([button(26), pavilion], { together: true }),
  28: hold([button(26), button(27)], { together: true }),
  29: rub('growSystem/interface/wifeLayer(other)/easterEggLevelOrder29ActiveToucher', 80),
};

/** Lets the player find the chapters that still hide. */
export function hideChapters(hub: StartScene) {
  for (const chapter of chapters.filter(chapter => !isFound(chapter)))
    gestures[chapter]!(hub, () => {
      // Asked again when the gesture is complete, since the chapter may have been found or
      // switched off after the gestures were set up.
      if (isFound(chapter) || isOff(chapter)) return false;
      markFound(chapter);
      hub.refresh();
      Toast.show(`已解锁${LevelOrderTitle[chapter]}`);
      return true;
    });
}
