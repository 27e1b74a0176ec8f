import { call, fadeIn, fadeOut, moveBy, on, sequence, together, turnBy } from '../../engine/actions.ts';
import { decoy, display, level, Node, right, tap } from '../../level/words.ts';

/** The guardian of the cave has slept badly: his face is all awry. Put right, it opens the door. */
export class LevelPell8_129 extends level({
  bg2: Node,
  role: Node,
  face: Node,
  face1: Node,
  face2: Node,
  face3: Node,
  light: Node,
}) {
  openTouch() {
    const { bg2: door, role, face, light } = this;
    const pieces = [this.face1, this.face2, this.face3];
    const turning = new Set<Node>();
    let open = false;
    decoy(role);
    tap(pieces, event => {
      const { current: piece } = event;
      if (open || turning.has(piece) || this.gameOver) return;
      turning.add(piece);
      const settled = call(() => {
        turning.delete(piece);
        if (pieces.some(({ rotation }) => Math.round(rotation) % 360)) return;
        open = true;
        face.run(fadeOut(1));
        const enter = call(() => {
          display(role, 'role_2');
          right(event, 2);
        });
        const lift = together(turnBy(2, 60), on(door, moveBy(2, 0, 450)));
        light.run(sequence(fadeIn(1), lift, fadeOut(0.5), enter));
      });
      piece.run(sequence(turnBy(1, 90), settled));
    });
  }
}
