import { turnTo } from '../../engine/actions.ts';
import { click, display, drag, level, Node, onto, right, stayAt, tap, wrong } from '../../level/words.ts';

/** The water misses the bucket, but it can run along the prompt. */
export class LevelSorrel17_337 extends level({
  bucket: Node,
  tap: Node,
  title: Node,
  water: Node,
  checkNode: Node,
}) {
  openTouch() {
    const { bucket, title, water, checkNode } = this;
    title.depth = 1;
    // Also when somebody pulls at them.
    tap([bucket, this.tap, water], wrong, { at: 'release' });
    const channel = () => {
      click();
      stayAt(title, checkNode);
      title.run(turnTo(0.2, 49));
      water.rotation = -41;
      // Aslant, it would come out beside the mouth of the tap.
      water.moveTo(-166, 130);
      display(bucket, 'bucket2');
      right(checkNode);
    };
    drag(title, onto(checkNode, this.tap), channel, { tap: click, miss: click });
  }
}
