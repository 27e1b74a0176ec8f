import { animate, drag, level, Node, onto, right, tapDecoy } from '../../level/words.ts';

/** Nothing here is as hard as a coconut, but for the other coconut. */
export class LevelSorrel17_119 extends level({
  coconut1: Node,
  coconut2: Node,
  desert: Node,
  man: Node,
  stone: Node,
  tree: Node,
}) {
  openTouch() {
    const { coconut1, coconut2, man } = this;
    tapDecoy(this.desert, man, this.stone, this.tree);
    const crack = () => {
      coconut1.active = coconut2.active = false;
      animate(man, ['man1', 'knock', 'man1', 'knock', 'man2'], 1);
      right(man, 2);
    };
    drag(coconut1, onto(coconut2), crack);
    drag(coconut2, onto(coconut1), crack);
  }
}
