import type { Point } from '../geometry.ts';
import { beforeNextScene } from '../scenes.ts';
import type { TouchNews } from '../touches.ts';
import { noteFinger } from './fingers.ts';
import { isHeld } from './keys.ts';
import type { Screen } from './screen.ts';

/** No pointer has this number. */
const SECOND = -1;

/**
 * The mouse's second finger. A click with Shift held plants it; it lands together with the next press.
 * Then it rests, or goes along with the mouse while Shift is held, or against it while Z is held.
 */
export function secondFinger(screen: Screen) {
  const mark = document.createElement('i');
  mark.className = 'finger';
  mark.hidden = true;
  screen.canvas.after(mark);
  let planted: Point | undefined;
  let mouse: Point;

  const put = (point?: Point) => {
    planted = point;
    mark.hidden = !point;
    if (!point) return;
    const { x, y } = screen.placeOf(point);
    mark.style.transform = `translate(${x}px, ${y}px)`;
  };

  return {
    /** Whether the press was meant for this. It is for the scene that one sees. */
    plant(point: Point) {
      if (planted || !isHeld('ShiftLeft', 'ShiftRight')) return false;
      put(point);
      beforeNextScene(() => this.follow('lost', point));
      return true;
    },

    /** What the mouse does, the second finger does too. */
    follow(kind: TouchNews['kind'], point: Point, time = performance.now()) {
      if (!planted) return;
      const way = isHeld('ShiftLeft', 'ShiftRight') ? 1 : isHeld('KeyZ') ? -1 : 0;
      if (kind === 'move') put({ x: planted.x + way * (point.x - mouse.x), y: planted.y + way * (point.y - mouse.y) });
      mouse = point;
      noteFinger({ kind, id: SECOND, point: planted, time });
      if (kind === 'up' || kind === 'lost') put();
    },
  };
}
