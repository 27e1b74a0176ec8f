import { scaleTo } from '../../engine/actions.ts';
import { decoy, display, dragDecoy, goTo, level, Node, right, zoom } from '../../level/words.ts';

/** The castle is a toy, until two fingers make a house of it. */
export class LevelIP2_33 extends level({ castle: Node, castleCheckNode: Node, door: Node, elephant: Node }) {
  openTouch() {
    const { castle, castleCheckNode, door, elephant } = this;
    dragDecoy(elephant);
    decoy(castleCheckNode);
    const enter = () => {
      castle.run(scaleTo(0.1, 1));
      this.after(0.2, () => {
        display(elephant, 'elephant_warm');
        goTo(elephant, door, 0.5);
      });
      right(castleCheckNode, 1.8);
    };
    zoom(castle, { by: castleCheckNode, least: 0.3, until: 0.95, zoomed: enter });
  }
}
