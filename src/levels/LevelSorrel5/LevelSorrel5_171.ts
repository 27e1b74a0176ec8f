import { fadeOut, hide, moveTo, scaleTo, sequence } from '../../engine/actions.ts';
import {
  between,
  click,
  decoy,
  display,
  drag,
  dragDecoy,
  inTurn,
  isSeen,
  level,
  Node,
  right,
  takenOff,
  tap,
} from '../../level/words.ts';

/** The bird sits behind the chimney, and either can be pulled. Who takes down the heavy bell only wakes the ghost. */
export class LevelSorrel5_171 extends level({
  bird: Node,
  boy: Node,
  cage: Node,
  house1: Node,
  house2: Node,
  bellNode: Node,
  ghost: Node,
}) {
  openTouch() {
    const { boy, house1, house2, bellNode, ghost } = this;
    decoy(boy, house1);
    dragDecoy(this.cage);
    const wakeGhost = () => {
      bellNode.run(sequence(fadeOut(0.1), hide()));
      ghost.run(scaleTo(0.6, 1));
    };
    drag(bellNode, takenOff, wakeGhost, { fingers: 2 });

    const { x: middle } = house2;
    const rail = { xMin: middle - 100, xMax: middle + 80 };
    const find = () => {
      display(boy, 'glad');
      right(this.bird);
      house2.run(moveTo(0.3, house2.x < middle ? rail.xMin : rail.xMax, house2.y));
    };
    tap(this.bird, find, { at: 'release', still: false });
    // To the left its face comes out first, and that is enough.
    const isFound = () => isSeen(this.bird, house2) || house2.x <= middle - 40;
    drag(house2, isFound, inTurn(click, find), { along: 'x', within: between(rail), back: 'never' });
  }
}
