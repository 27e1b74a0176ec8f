import { arrive } from '../arrivals.ts';
import type { Point } from '../geometry.ts';
import { stage } from '../scenes.ts';
import { feedTouch, nodeUnder } from '../touches.ts';
import type { Screen } from './screen.ts';
import { secondFinger } from './secondFinger.ts';

/** Fingers and the mouse become touches; the page itself neither scrolls nor zooms nor selects. */
export function listenToPointers(screen: Screen, wake: () => void) {
  const { canvas } = screen;
  const down = new Map<number, Point>();
  const second = secondFinger(screen);

  const feed = (kind: 'down' | 'move' | 'up' | 'lost', id: number, point: Point) => {
    feedTouch(kind, id, point);
    second.follow(kind, point);
    wake();
  };

  canvas.addEventListener('pointerdown', event => {
    if (event.button !== 0) return;
    const point = screen.pointAt(event);
    if (event.pointerType === 'mouse' && second.plant(point)) return;
    canvas.setPointerCapture(event.pointerId);
    down.set(event.pointerId, point);
    feed('down', event.pointerId, point);
  });
  canvas.addEventListener('pointermove', event => {
    if (!down.has(event.pointerId)) return;
    const point = screen.pointAt(event);
    down.set(event.pointerId, point);
    feed('move', event.pointerId, point);
  });

  const lift = (kind: 'up' | 'lost') => (event: PointerEvent) => {
    if (down.delete(event.pointerId)) feed(kind, event.pointerId, screen.pointAt(event));
  };
  canvas.addEventListener('pointerup', lift('up'));
  canvas.addEventListener('pointercancel', lift('lost'));

  const loseAll = () => {
    for (const [id, point] of down) feed('lost', id, point);
    down.clear();
  };
  addEventListener('blur', loseAll);
  document.addEventListener('visibilitychange', loseAll);

  canvas.addEventListener('contextmenu', event => event.preventDefault());
  canvas.addEventListener('wheel', event => turnWheel(screen.pointAt(event), event.deltaY / screen.scale), {
    passive: true,
  });
}

/** The nodes under the mouse hear "wheel" with the design pixels that it wants to go down, from the front one up. */
function turnWheel(point: Point, way: number) {
  arrive(() => {
    for (let node = nodeUnder(point, stage()); node; node = node.parent) node.emit('wheel', way);
  });
}
