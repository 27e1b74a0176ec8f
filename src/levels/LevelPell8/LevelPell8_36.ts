import { between, decoy, display, dragDecoy, level, Node, pan, right, tap } from '../../level/words.ts';

/** The lamp needs no repair: its cable leads along the wall to a switch beyond the edge. */
export class LevelPell8_36 extends level({
  panel: Node,
  lamp_1: Node,
  lamp_2: Node,
  verb: Node,
  feather_duster: Node,
  socket: Node,
}) {
  openTouch() {
    pan(this.panel, { within: between({ xMin: -164, xMax: 164 }) });
    decoy(this.lamp_1.children[0]);
    dragDecoy(this.verb, this.feather_duster);
    tap(this.socket, event => {
      display(this.socket, 'socket_2');
      this.lamp_2.active = true;
      right(event, 1.5);
    });
  }
}
