import { decoy, display, level, Node, press, right, spread, wrong } from '../../level/words.ts';

/** What are the two up to? Two fingers open the curtain between them. */
export class LevelSorrel5_158 extends level({
  bt1: Node,
  bt2: Node,
  bt3: Node,
  curtain: Node,
  man1: Node,
  man2: Node,
  bubble: Node,
}) {
  openTouch() {
    const { curtain } = this;
    decoy(this.bt1, this.bt2, this.bt3, this.man1, this.man2);
    press(curtain, wrong);
    spread(curtain, () => {
      display(curtain, 'curtain2');
      this.bubble.active = true;
      right(curtain, 2);
    });
  }
}
