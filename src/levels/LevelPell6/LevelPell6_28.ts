import { moveBy } from '../../engine/actions.ts';
import { decoy, drag, level, Node, right, takenOff } from '../../level/words.ts';

/** They look the same as long as they keep their hats on. */
export class LevelPell6_28 extends level({
  santas: Node,
  rightSanta: Node,
  hats: Node,
  rightHat: Node,
}) {
  openTouch() {
    const { santas, rightSanta, hats, rightHat } = this;
    decoy(...santas.children, rightSanta);
    drag(
      [...hats.children, rightHat],
      () => takenOff(rightHat),
      event => {
        for (const hat of hats.children) hat.run(moveBy(0.5, 50, 80));
        right(event, 1.5);
      },
    );
  }
}
