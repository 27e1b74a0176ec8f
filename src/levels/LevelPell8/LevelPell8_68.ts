import {
  display,
  drag,
  goHome,
  goTo,
  isHome,
  level,
  Node,
  nothing,
  outOf,
  right,
  tap,
  wrong,
} from '../../level/words.ts';

/** The middles of the matches around a square, counted in half cells as the matches' names are. */
const around = (x: number, y: number, size: number) =>
  Array.from({ length: size }, (_, index) => 2 * index + 1).flatMap(along => [
    `${x + along}:${y}`,
    `${x + along}:${y + 2 * size}`,
    `${x}:${y + along}`,
    `${x + 2 * size}:${y + along}`,
  ]);

/** All squares that three times three cells can hold. */
const squares = [1, 2, 3].flatMap(size =>
  [0, 2, 4].filter(start => start + 2 * size <= 6).flatMap((x, _, starts) => starts.map(y => around(x, y, size))),
);

/** Eight matches have to go, so that two squares are left and nothing loose: one may lie in the other. */
export class LevelPell8_68 extends level({ matches: Node, button: Node, collider: Node, mouse: Node, child: Node }) {
  openTouch() {
    const matches = this.matches.children;
    drag(matches, outOf(this.collider), nothing);
    tap(this.button, event => {
      const left = matches.filter(isHome).map(match => match.name);
      const whole = squares.filter(square => square.every(side => left.includes(side)));
      const isTidy = left.every(match => whole.some(square => square.includes(match)));
      if (matches.length - left.length === 8 && whole.length === 2 && isTidy) {
        // The small room is in the middle of the large one.
        display(this.mouse, 'glad');
        goTo(this.mouse, { x: -109, y: -74 }, 0.4);
        display(this.child, 'gladChild');
        goTo(this.child, this.collider, 0.4);
        return right(event);
      }
      for (const match of matches) goHome(match, 0);
      wrong(event);
    });
  }
}
