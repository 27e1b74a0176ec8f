import { decoy, display, level, Node, right, tap } from '../../level/words.ts';

/** Among mosquitoes only the ladies bite. */
export class LevelSorrel13_30 extends level({
  bees: Node,
  butterfly: Node,
  mosquitoes1: Node,
  mosquitoes2: Node,
  girl: Node,
}) {
  openTouch() {
    decoy(this.bees, this.butterfly, this.mosquitoes1, this.girl);
    tap(this.mosquitoes2, event => {
      display(this.mosquitoes2, 'caught');
      display(this.girl, 'relieved');
      right(event);
    });
  }
}
