import { between, display, drag, halfRight, level, Node, right, tap, wrong } from '../../level/words.ts';

/** The sheep won't go into its pen, so the pen goes to the sheep. */
export class LevelSorrel17_355 extends level({ fence1: Node, fence2: Node, sheep: Node, shepherd: Node }) {
  openTouch() {
    const { fence1, fence2, sheep } = this;
    // Nor can it be pulled in.
    tap(sheep, wrong, { at: 'release' });
    const isPenned = () => Math.abs(sheep.x - fence1.x) <= (fence1.width - sheep.width) / 2;
    const pen = () => {
      display(sheep, 'penned');
      display(this.shepherd, 'relieved');
      right(sheep);
    };
    const push = (fence: Node, other: Node) =>
      drag(fence, isPenned, pen, {
        along: 'x',
        within: between({}),
        moved: () => {
          other.x = fence.x;
        },
        back: 'never',
        // It has not come far enough yet.
        miss: halfRight,
      });
    push(fence1, fence2);
    push(fence2, fence1);
  }
}
