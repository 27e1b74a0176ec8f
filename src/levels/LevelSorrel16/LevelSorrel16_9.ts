import { fadeIn } from '../../engine/actions.ts';
import { drag, level, Node, nothing, overlap, right, stayAt, whollyInArea } from '../../level/words.ts';

/** Two flamingos that stand back to back: face to face their necks make a heart. */
export class LevelSorrel16_9 extends level({
  animal1: Node,
  animal2: Node,
  animal3: Node,
  animal4: Node,
  animal5: Node,
  heart: Node,
  checkNode1: Node,
  checkNode2: Node,
}) {
  openTouch() {
    const { animal1, animal2, animal3, animal4, animal5, heart } = this;
    const faceToFace = () => overlap(this.checkNode1, this.checkNode2);
    drag(
      [animal1, animal2, animal3, animal4, animal5],
      faceToFace,
      ({ current: { y } }) => {
        stayAt(animal1, { x: animal1.width / 2, y });
        stayAt(animal2, { x: -animal2.width / 2, y });
        heart.moveTo(0, y + 46);
        heart.run(fadeIn(0.2));
        right({ x: 0, y });
      },
      { within: whollyInArea(), back: 'never', miss: nothing },
    );
  }
}
