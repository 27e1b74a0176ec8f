import { between, dragDecoy, level, Node, pan, press, right } from '../../level/words.ts';

/** Who makes the trouble isn't in the picture yet. */
export class LevelPellIP1_8 extends level({
  mainlayer: Node,
  wolf: Node,
  wolf_2: Node,
  sheep_2: Node,
  sheep_3: Node,
  collider: Node,
}) {
  openTouch() {
    pan(this.mainlayer, { within: between({ xMin: -340, xMax: 0 }) });
    dragDecoy(this.wolf, this.wolf_2, this.sheep_2, this.sheep_3);
    press(this.collider, event => right(event, 1.5));
  }
}
