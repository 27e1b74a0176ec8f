/*
 * Turns pointer events on the canvas into touch news in world points, and sends wheel turns to the
 * node under the mouse. A press is entered in `down` and stays there until it is lifted or lost,
 * and moves or lifts of pointers not entered are ignored. Whatever passes through `feed` is noted
 * as a finger and then followed by the mouse's second finger.
 */
import { arrive } from '../arrivals.ts';
import { uncover } from '../frame.ts';
import type { Point } from '../geometry.ts';
import { stage } from '../scenes.ts';
import { nodeUnder, type TouchNews } from '../touches.ts';
import { loseImpatientTaps } from './doubleTaps.ts';
import { noteFinger, timeOf } from './fingers.ts';
import type { runLoop } from './loop.ts';
import type { Screen } from './screen.ts';
import { secondFinger } from './secondFinger.ts';

/** Fingers and the mouse become touches. */
export function listenToPointers(screen: Screen, { wake, hurry }: ReturnType<typeof runLoop>) {
  const { canvas } = screen;
  const down = new Map<number, Point>();
  const second = secondFinger(screen);

  const feed = (kind: TouchNews['kind'], id: number, point: Point, time = performance.now()) => {
    // `wake` is called before the finger is noted, since its result is an argument.
    noteFinger({ kind, id, point, time }, wake(time));
    second.follow(kind, point, time);
  };

  loseImpatientTaps(screen);
  canvas.addEventListener('pointerdown', event => {
    if (event.button !== 0) return;
    uncover();
    const point = screen.pointAt(event);
    // A press that plants the second finger is not entered in `down`, so its own moves and its
    // lifting do nothing.
    if (event.pointerType === 'mouse' && second.plant(point)) return;
    canvas.setPointerCapture(event.pointerId);
    down.set(event.pointerId, point);
    feed('down', event.pointerId, point, timeOf(event));
  });
  canvas.addEventListener('pointermove', event => {
    if (!down.has(event.pointerId)) return;
    // A slow picture has swallowed some moves, which not every browser can tell.
    for (const move of [...(event.getCoalescedEvents?.() ?? []), event]) {
      const point = screen.pointAt(move);
      // A lost pointer has no usable place of its own, so the latest one is kept for `lose`.
      down.set(event.pointerId, point);
      feed('move', event.pointerId, point, timeOf(move));
    }
  });
  canvas.addEventListener('pointerup', event => {
    if (!down.delete(event.pointerId)) return;
    feed('up', event.pointerId, screen.pointAt(event), timeOf(event));
    hurry();
  });

  const lose = (id: number) => {
    const point = down.get(id);
    // Deleting first makes a second loss harmless: a blur followed by a cancel tells of it once.
    if (down.delete(id)) feed('lost', id, point!);
  };
  canvas.addEventListener('pointercancel', event => lose(event.pointerId));
  for (const [place, kind] of [
    [window, 'blur'],
    [document, 'visibilitychange'],
  ] as const)
    place.addEventListener(kind, () => [...down.keys()].forEach(lose));

  canvas.addEventListener('contextmenu', event => event.preventDefault());
  const turn = (event: WheelEvent) =>
    turnWheel(screen.pointAt(event), { x: event.deltaX / screen.scale, y: event.deltaY / screen.scale });
  canvas.addEventListener('wheel', turn, { passive: true });
}

/** The list under the mouse hears "wheel", with the design pixels that it is to go on, to the right and down. */
function turnWheel(point: Point, way: Point) {
  arrive(() => {
    let node = nodeUnder(point, stage());
    // Climbs from the innermost node to the nearest ancestor that listens; if none does, the turn
    // is dropped.
    while (node && !node.hears('wheel')) node = node.parent;
    node?.emit('wheel', way);
  });
}
