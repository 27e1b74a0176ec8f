import { decoy, display, level, Node, right, spread, swipe } from '../../level/words.ts';

/** What are the two up to? Two fingers open the curtain between them, or one finger half by half. */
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
    const open = () => {
      display(curtain, 'curtain2');
      display(man1, 'glad1');
      display(man2, 'glad2');
      this.bubble.active = true;
      right(curtain, 2);
    };
    const parted = new Set<'left' | 'right'>();
    decoy(this.bt1, this.bt2, this.bt3, curtain, man1, man2);
    spread(curtain, open);
    for (const side of ['left', 'right'] as const)
      swipe(curtain, side, () => {
        parted.add(side);
        if (parted.size === 2) open();
        else display(curtain, side);
      });
  }
}
