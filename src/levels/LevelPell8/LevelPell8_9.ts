import { moveBy, moveTo } from '../../engine/actions.ts';
import { type Act, display, isOn, level, listen, lost, Node, placeOf, right, tap } from '../../level/words.ts';

/** From one row of tiles to the next. */
const STRIDE = 83;

/** On which side of the path the tile is white, row by row; in the last but one, both are black. */
const path = ['right', 'left', 'left', 'right', 'right', 'none', 'left'];

/** Nobody said that one has to stay on the path: where both tiles are black, there is grass beside them. */
export class LevelPell8_9 extends level({
  game: Node,
  walker: Node,
  leftBtn: Node,
  rightBtn: Node,
  otherBtn: Node,
  grass: [Node],
}) {
  hasMoreOpportunitiesPlay = false;

  openTouch() {
    const { game, walker, leftBtn, rightBtn, otherBtn, grass } = this;
    let row = 0;
    const step =
      (isSafe: () => boolean, where: (x: number) => number): Act =>
      event => {
        if (game.running()) return;
        walker.run(moveTo(0.2, where(placeOf(event).x), walker.y));
        game.run(moveBy(0.2, 0, -STRIDE));
        if (!isSafe()) {
          display(walker, 'stained');
          return lost(event);
        }
        if (++row === path.length) right(event, 2);
      };
    const treadOn = (side: string, tile: Node) =>
      step(
        () => path[row] === side,
        () => tile.x,
      );
    // Beside the first and the last row there are flowers.
    const isGrass = () => row > 0 && row < path.length - 1;
    const stepAside = step(isGrass, x => Math.sign(x) * 205);
    const steps: [Node, Act][] = [
      [leftBtn, treadOn('left', leftBtn)],
      [rightBtn, treadOn('right', rightBtn)],
      [otherBtn, stepAside],
      // Who means the grass right beside her never means the flowers before it.
      ...grass.map((side): [Node, Act] => [side, event => isGrass() && stepAside(event)]),
    ];
    for (const [place, go] of steps) tap(place, go);
    // Whoever pulls her there means the same.
    const follow: Act = event => steps.find(([place]) => isOn(event, place))?.[1](event);
    listen(walker, { release: follow });
  }
}
