import { call, fadeIn, fadeOut, moveBy, on, sequence, together, turnBy } from '../../engine/actions.ts';
import { decoy, display, level, Node, right, solved, tap } from '../../level/words.ts';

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
    const enter = call(() => {
      display(role, 'role_2');
      right(role, 2);
    });
    const open = () => {
      face.run(fadeOut(1));
      const lift = together(turnBy(2, 60), on(door, moveBy(2, 0, 450)));
      light.run(sequence(fadeIn(1), lift, fadeOut(0.5), enter));
    };
    /** How each piece lies once it has turned. */
    const turns = new Map(pieces.map(piece => [piece, piece.rotation]));
    decoy(role);
    tap(pieces, ({ current: piece }) => {
      if (piece.running()) return;
      piece.run(turnBy(1, 90));
      turns.set(piece, turns.get(piece)! + 90);
      if ([...turns.values()].some(turn => turn % 360)) return;
      solved();
      this.after(1, open);
    });
  }
}
