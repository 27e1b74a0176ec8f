import { distance } from '../../engine/geometry.ts';
import { drag, goHome, isHome, level, Node, right, type TouchEvent } from '../../level/words.ts';

/** How wide a cell of the tin is. */
const CELL = 64;

/** The middle of the cell in which this lies; the middle of the tin is a corner of four. */
const middle = (place: number) => (Math.floor(place / CELL) + 0.5) * CELL;

/** Four cookies with three arms fill a square tin, when each is turned another way. A tap turns one. */
export class LevelPell8_69 extends level({ squares: Node, bow: Node }) {
  openTouch() {
    const cookies = this.squares.children;
    const cellsOf = (cookie: Node) => cookie.children.map(cell => this.squares.localPoint(cell.worldPoint()));
    const snap = (cookie: Node) => {
      const [{ x, y }] = cellsOf(cookie);
      cookie.moveTo(cookie.x + middle(x) - x, cookie.y + middle(y) - y);
    };
    const isIn = (cookie: Node) => cellsOf(cookie).every(({ x, y }) => Math.max(Math.abs(x), Math.abs(y)) < 2 * CELL);
    const isFree = (cookie: Node) => {
      const taken = cookies.filter(other => other !== cookie).flatMap(cellsOf);
      return cellsOf(cookie).every(cell => taken.every(other => distance(cell, other) > CELL / 2));
    };
    const fits = (cookie: Node) => {
      snap(cookie);
      return isIn(cookie) && isFree(cookie);
    };
    /** Where it doesn't fit, it goes to one of the next cells. */
    const fitsAround = (cookie: Node, far: number) => {
      const { x, y } = cookie;
      const fitsBeside = (right: number, up: number) => {
        cookie.moveTo(x + right, y + up);
        return fits(cookie);
      };
      const isPlaced = [-far, far].some(right => [-far, far].some(up => fitsBeside(right, up)));
      if (!isPlaced) cookie.moveTo(x, y);
      return isPlaced;
    };
    const isDropped = (cookie: Node) => fitsAround(cookie, 0) || fitsAround(cookie, 20);
    const packed = (event: TouchEvent) => {
      if (!cookies.every(isIn)) return;
      this.bow.active = true;
      right(event);
    };
    drag(cookies, isDropped, packed, {
      tap(event) {
        const { current: cookie } = event;
        cookie.rotation += 90;
        if (isHome(cookie)) return;
        // What is turned in the tin lies on other cells.
        if (fitsAround(cookie, 9)) packed(event);
        else goHome(cookie);
      },
    });
  }
}
