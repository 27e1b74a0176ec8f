import { moveBy, sequence, wait } from '../../engine/actions.ts';
import { decoy, drag, goTo, level, Node, right, takenOff } from '../../level/words.ts';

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
        // The others lift theirs for a moment: nobody lives there.
        for (const hat of hats.children) hat.run(sequence(moveBy(0.3, 50, 80), wait(0.5), moveBy(0.3, -50, -80)));
        // His own sits on the chick from now on.
        goTo(rightHat, { x: 145, y: -85 }, 0.4);
        right(event, 1.5);
      },
    );
  }
}
