import { decoy, display, drag, isSeen, level, Node, nothing, right, tap } from '../../level/words.ts';

/** No jewel and no wig makes a photo as beautiful as a smile, and the button for that lies under the bag. */
export class LevelPell7_27 extends level({
  camera: Node,
  girl: Node,
  expression: Node,
  lipstick: Node,
  button: Node,
  bag: Node,
  ring: Node,
  wig: Node,
}) {
  openTouch() {
    const { bag, button } = this;
    decoy(this.girl, this.camera);
    drag([this.ring, this.wig, this.lipstick, bag], () => isSeen(button, bag), nothing);
    tap(button, event => {
      display(this.expression, 'expression1');
      right(event, 2);
    });
  }
}
