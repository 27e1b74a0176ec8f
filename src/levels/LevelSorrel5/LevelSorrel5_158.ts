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
    const { curtain, man1, man2 } = this;
    decoy(this.bt1, this.bt2, this.bt3, man1, man2);
    press(curtain, wrong);
    spread(curtain, () => {
      display(curtain, 'curtain2');
      display(man1, 'glad1');
      display(man2, 'glad2');
      this.bubble.active = true;
      right(curtain, 2);
    });
  }
}
