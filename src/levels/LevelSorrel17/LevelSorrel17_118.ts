import { display, level, Node, right, tap, tapDecoy } from '../../level/words/sorrel.ts';

/** The coconut is long empty, but a drop of dew hangs from the palm. */
export class LevelSorrel17_118 extends level({
  coconut: Node,
  desert: Node,
  drop: Node,
  leaf: Node,
  man: Node,
  tree: Node,
}) {
  openTouch() {
    const { drop, man } = this;
    tapDecoy(this.coconut, this.desert, this.leaf, man, this.tree);
    tap(drop, () => {
      right(drop);
      drop.active = false;
      display(man, 'man2');
    });
  }
}
