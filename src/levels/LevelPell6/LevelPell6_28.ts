import { moveBy } from '../../engine/actions.ts';
import { apart, decoy, drag, level, Node, right } from '../../level/words.ts';

/** They look the same as long as they keep their hats on. */
export class LevelPell6_28 extends level({
  santas: Node,
  rightSanta: Node,
  hats: Node,
  rightHat: Node,
  collider: Node,
}) {
  openTouch() {
    const { santas, rightSanta, hats, rightHat, collider } = this;
    decoy(...santas.children, rightSanta);
    drag([...hats.children, rightHat], apart(rightHat, collider), event => {
      for (const hat of hats.children) hat.run(moveBy(0.5, 50, 100));
      right(event, 1.5);
    });
  }
}
