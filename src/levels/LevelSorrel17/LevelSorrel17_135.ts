import { display, drag, dragDecoy, isOn, level, Node, onto, right, tap, wrong } from '../../level/words.ts';

/** What holds the ant would hold an elephant as well, and there is more of it on the tree. */
export class LevelSorrel17_135 extends level({
  ant: Node,
  baseball: Node,
  bear: Node,
  resin1: Node,
  resin2: Node,
  stone: Node,
  tree: Node,
}) {
  openTouch() {
    const { ant, bear, resin2 } = this;
    tap([ant, this.resin1, this.tree], wrong, { at: 'release' });
    dragDecoy(this.baseball, this.stone);
    const stick = () => {
      resin2.active = false;
      display(bear, 'stuck');
      display(ant, 'cheeky');
      right(bear);
    };
    drag(resin2, onto(bear), stick);
    // He doesn't budge; but whoever wants to pull him into it means the same.
    tap(bear, event => (isOn(event, resin2) ? stick() : wrong(event)), { at: 'release' });
  }
}
