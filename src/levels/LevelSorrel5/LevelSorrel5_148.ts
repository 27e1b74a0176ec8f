import { decoy, drag, level, Node, right, touching, whollyInArea } from '../../level/words.ts';

/** A video on a computer starts with a click of the mouse: fingers are no good, but the pointer can be moved. */
export class LevelSorrel5_148 extends level({
  girl: Node,
  mosaic: Node,
  bt: Node,
  arrow: Node,
  arrowCheckNode: Node,
}) {
  openTouch() {
    const { girl, mosaic, bt } = this;
    decoy(girl);
    drag(
      this.arrow,
      touching(this.arrowCheckNode, bt),
      () => {
        bt.active = mosaic.active = false;
        right(girl);
      },
      { within: whollyInArea(), tap: undefined, back: 'never' },
    );
  }
}
